import { arrivesInTime } from '@/api/silence'
import { CallFailed } from '../offline/server'

/**
 * Resolves with the server's answer or, if the server doesn't answer, with the stored copy. `showMeanwhile` gets the copy
 * while a slow server has not answered, and to show beside the error of one that has failed.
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
    const { status, isUndone } = error instanceof CallFailed ? error : {}
    const kept = isUndone ? undefined : await readDevice()
    if (kept === undefined) throw error
    if (status === undefined) return kept
    await showMeanwhile(kept)
    throw error
  }
}
