import { START_UP_PATIENCE } from '@/config/constants'
import { sleep } from '@/helpers/misc/wait'

/** The answer, or undefined after ten seconds: a server or a device that never answers must not keep the client from starting. */
export const atMostTenSeconds = <Answer>(answer: Promise<Answer>) =>
  Promise.race([answer, sleep(START_UP_PATIENCE).then(() => undefined)])
