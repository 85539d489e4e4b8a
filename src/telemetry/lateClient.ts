import { sleep, waitForElement } from '@/helpers/misc/wait'
import { loadConsentScript } from './consentScript'
import { logError } from './logError'

/** Keeps other downloads from slowing down the code and data of the first screen. */
const PAUSE = 1000

export async function afterFirstScreen() {
  await waitForElement('#root :is(h1, h2)')
  await sleep(PAUSE)
}

/** Loads a client after the first screen. Calls that are made before are queued. */
export function createLateClient<Client>(load: () => Promise<Client>) {
  const loading = afterFirstScreen().then(load)
  loading.catch((error: unknown) => logError('A client did not load', error))
  return (use: (client: Client) => void) => void loading.then(use, () => undefined)
}

/** A late client of an outside service that stores data on the device, for which the consent service comes first. */
export const createServiceClient = <Client>(load: () => Promise<Client>) =>
  createLateClient(() => loadConsentScript().then(load))
