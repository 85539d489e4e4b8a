import { START_UP_PATIENCE } from '@/config/constants'
import { sleep } from '@/helpers/misc/wait'

/**
 * Resolves with undefined on timeout, so that a server or device that never answers can't keep the client from
 * starting.
 */
export const atMostTenSeconds = <Answer>(answer: Promise<Answer>) =>
  Promise.race([answer, sleep(START_UP_PATIENCE).then(() => undefined)])
