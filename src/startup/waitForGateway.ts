import { forgetEarlyAnswers } from '@/api/earlyAnswers'
import { noteRenewal } from '@/api/isLoggedIn'
import { arrivesInTime } from '@/api/silence'
import { START_UP_PATIENCE } from '@/config/constants'
import type { AppStore } from '@/store/types'

/**
 * Waits a limited time for the first answers, so that the first page opens with them. Later ones are shown when they
 * arrive.
 */
export async function waitForGateway({ getState }: AppStore, answers: Promise<unknown>[]) {
  const { isReturning } = getState().Core.access
  const arrival = Promise.all(answers).then(forgetEarlyAnswers)
  // If the gateway doesn't respond, the stored session counts, as it does offline.
  if (!(await arrivesInTime(arrival, isReturning ? undefined : START_UP_PATIENCE))) noteRenewal(true)
}
