import { inTime } from '@/helpers/misc/wait'
import { CallFailed } from '../offline/server'

/** A phone in a cellar often counts as connected while nothing gets through. */
const PATIENCE = 500

const isServerOutOfReach = (error: unknown) => !(error instanceof CallFailed && error.isRefusal)

/** What the server answers or, where it is out of reach, what the device has; that is also shown meanwhile. */
export async function preferServer<Data>(
  asking: Promise<Data>,
  readDevice: () => Promise<Data | undefined>,
  showMeanwhile: (kept: Data) => void | Promise<void>,
): Promise<Data> {
  const isOver = asking.then(
    () => true,
    () => true,
  )
  if (!(await inTime(isOver, PATIENCE))) {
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
