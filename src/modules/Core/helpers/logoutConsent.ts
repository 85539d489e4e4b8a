import { tellFailure } from '@/helpers/tellFailure'
import { UnsentAlert } from '@/modules/Audits/frontDoor'
import { readInTime } from '@/services/deviceDatabase'
import { isGuestHere } from '@/services/signInKind'
import { hasUnsentAudits } from '@/services/unsentAudits'
import { logError } from '@/telemetry/logError'
import { getTokenOwner, hasSession } from './tokensHelpers'

/** Whether another user than this one is signed in. Guests are replaced without a question. */
export const isSomebodyElseHere = (owner?: string) =>
  hasSession() && !isGuestHere() && getTokenOwner() !== owner

type Answer = (isAgreed: boolean) => void

/** Set while the user is being asked. */
let answer: Answer | undefined
const listeners = new Set<() => void>()

function change(next?: Answer) {
  answer = next
  for (const listener of listeners) listener()
}

export const getAnswer = () => answer

export function watchAnswer(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** A device whose storage fails must not keep its user from logging out. */
async function wouldLoseWork() {
  try {
    return await readInTime(hasUnsentAudits())
  } catch (error) {
    logError('The unsent audits can’t be read', error)
    return false
  }
}

/** A logout deletes unsent audits, so who has some is asked first. Resolves with whether the user agrees. */
export async function agreeToLogout() {
  if (!(await wouldLoseWork())) return true
  try {
    await UnsentAlert.preload()
  } catch (error) {
    tellFailure('The question before a logout did not load')(error)
    return false
  }
  const isAgreed = await new Promise<boolean>(change)
  change()
  return isAgreed
}
