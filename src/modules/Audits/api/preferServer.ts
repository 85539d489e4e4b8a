import { sleep } from '@/helpers/misc/wait'
import { CallFailed } from '../offline/server'

/** A phone in a cellar often counts as connected while nothing gets through. */
const LONGEST_WAIT = 4000
/** After one such silence nobody waits that long again, until something has come through. */
const WAIT_IN_SILENCE = 500

let isSilent = false

const isServerOutOfReach = (error: unknown) => !(error instanceof CallFailed && error.isRefusal)

/** What the server answers; where it is out of reach or silent, what the device has. */
export async function preferServer<Data>(
  asking: Promise<Data>,
  readDevice: () => Promise<Data | undefined>,
): Promise<Data> {
  asking.then(
    () => (isSilent = false),
    () => undefined,
  )
  const silence = sleep(isSilent ? WAIT_IN_SILENCE : LONGEST_WAIT).then(() => undefined)
  try {
    const answer = await Promise.race([asking, silence])
    if (answer !== undefined) return answer
    isSilent = true
  } catch (error) {
    if (!isServerOutOfReach(error)) throw error
  }
  return (await readDevice()) ?? asking
}
