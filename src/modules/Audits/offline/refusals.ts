import { AuditStateCacheService } from '@/services/AuditStateCacheService'
import { logError } from '@/telemetry/logError'
import type { CallFailed } from './server'

const REFUSED = 'refusedAnswers'
const FORBIDDEN = 403

/**
 * The queue's keys of what the server has refused. Each run tries it again, and users can correct or delete it. An answer
 * has a key of its own; changes and new audits keep theirs when the user changes them, so it has to be forgotten then.
 */
export const getRefused = async () =>
  new Set(await AuditStateCacheService.getInstance().getValue<string[]>(REFUSED))

const change = (work: (keys: string[]) => string[]) =>
  AuditStateCacheService.getInstance()
    .changeValue<string[]>(REFUSED, (keys = []) => work(keys))
    .catch((error: unknown) => logError('What the server has refused could not be noted', error))

const toSuspicion = (key: string) => `${key} ${FORBIDDEN}`

/** Resolves with whether it counts: a 403 may come from something in between, so only the second one does. */
export async function noteRefusal(keys: string[], { isRefusal, status }: CallFailed) {
  if (!isRefusal) return false
  let counts = true
  await change(known => {
    counts = status !== FORBIDDEN || keys.every(key => known.includes(toSuspicion(key)))
    return [...new Set([...known, ...(counts ? keys : keys.map(toSuspicion))])]
  })
  return counts
}

export const forgetRefusal = (key: string) =>
  change(keys => keys.filter(known => known !== key && known !== toSuspicion(key)))
