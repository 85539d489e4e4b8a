import { arrivesInTime } from '@/api/silence'
import { CallFailed } from '../offline/server'

const isServerOutOfReach = (error: unknown) => !(error instanceof CallFailed && error.isUndone)

/**
 * Resolves with the server's answer or, if the server can't be reached, with the stored copy. While a slow
 * server has not answered, `showMeanwhile` gets the copy.
 */
export async function preferServer<Data>(
  response: Promise<Data>,
  readDevice: () => Promise<Data | undefined>,
  showMeanwhile: (kept: Data) => void | Promise<void>,
): Promise<Data> {
  try {
    if (!(await arrivesInTime(response))) {
      const kept = await readDevice()
      if (kept !== undefined) await showMeanwhile(kept)
    }
    return await response
  } catch (error) {
    const kept = isServerOutOfReach(error) ? await readDevice() : undefined
    if (kept === undefined) throw error
    return kept
  }
}
