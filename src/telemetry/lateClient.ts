import { sleep, waitForElement } from '@/helpers/misc/wait'
import { logError } from './logError'

/** Long enough for the first screen to have its code and data to itself. */
const PAUSE = 1000

export async function afterFirstScreen() {
  await waitForElement('#root :is(h1, h2)')
  await sleep(PAUSE)
}

/** Loads a service's client after the first screen; what it is asked to do before waits for it, in order. */
export function createLateClient<Client>(load: () => Promise<Client>) {
  const loading = afterFirstScreen().then(load)
  loading.catch((error: unknown) => logError('A client did not load', error))
  return (use: (client: Client) => void) => void loading.then(use, () => undefined)
}
