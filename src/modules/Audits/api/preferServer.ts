import { sleep } from '@/helpers/misc/wait'
import { CallFailed } from '../offline/server'

/** A phone in a cellar often counts as connected while nothing gets through. */
const LONGEST_WAIT = 4000
/** After one such silence nobody waits that long again, until something has come through. */
const WAIT_IN_SILENCE = 500

let isSilent = false

const isServerOutOfReach = (error: unknown) => !(error instanceof CallFailed && error.isRefusal)

/**
 * What the server answers or, where it is out of reach, what the device has. While the server is silent, that is shown;
 * an answer that comes late still counts.
 */
export async function preferServer<Data>(
  asking: Promise<Data>,
  readDevice: () => Promise<Data | undefined>,
  showMeanwhile: (kept: Data) => void | Promise<void>,
): Promise<Data> {
  const patience = sleep(isSilent ? WAIT_IN_SILENCE : LONGEST_WAIT)
  const isOver = asking.then(
    () => ((isSilent = false), true),
    () => true,
  )
  if (!(await Promise.race([isOver, patience.then(() => false)]))) {
    isSilent = true
    const kept = await readDevice()
    if (kept !== undefined) await showMeanwhile(kept)
  }
  try {
    return await asking
  } catch (error) {
    const kept = isServerOutOfReach(error) ? await readDevice() : undefined
    if (kept === undefined) throw error
    return kept
  }
}
