import { forgetEarlyAnswers } from '@/api/earlyAnswers'
import { noteRenewal } from '@/api/isLoggedIn'
import { getPatience } from '@/api/silence'
import { START_UP_PATIENCE } from '@/config/constants'
import { inTime } from '@/helpers/misc/wait'
import type { AppStore } from '@/store/types'

/** Gives the gateway's answers time to be there with the first page; those that come later show then. */
export async function waitForGateway({ getState }: AppStore, answers: Promise<unknown>[]) {
  const { isReturning } = getState().Core.access
  const patience = isReturning ? getPatience() : START_UP_PATIENCE
  const arrival = Promise.all(answers).then(() => {
    forgetEarlyAnswers()
    return true
  })
  // With a connection that lets nothing through, the device's word counts as it does offline.
  if (!(await inTime(arrival, patience))) noteRenewal(true)
}
