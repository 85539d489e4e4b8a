/*
 * Runs the local gateway inside the test process and puts it in the place of `fetch`. The gateway
 * gets the same keys that are stubbed into the environment. Call `resetGateway` before a test's
 * first request: it installs the stub and picks the world, which the helpers below then share with
 * the client.
 */
import { vi } from 'vitest'
import { createGateway } from '../../../gateway/createGateway.ts'
import type { Call } from '../../../gateway/shared/calls.ts'
import type { Fault } from '../../../gateway/shared/faults.ts'
import { WORLD_COOKIE } from '../../../gateway/shared/world.ts'

export const API_HOST = 'https://gateway.example'
const settings = { SUBSCRIPTION_KEY: 'main-key', TOLV_SUBSCRIPTION_KEY: 'tolv-key', CLIENT_ID: 'this-client' }
// A module that reads these variables while it loads has to be imported after this one.
for (const [name, value] of Object.entries({ ...settings, API_HOST })) vi.stubEnv(name, value)

const app = createGateway({
  brand: 'Kestra',
  subscriptionKey: settings.SUBSCRIPTION_KEY,
  tolvSubscriptionKey: settings.TOLV_SUBSCRIPTION_KEY,
  clientId: settings.CLIENT_ID,
})

let world = ''

/** Replaces the network by the local gateway, which runs in this process. Each test has a world of its own. */
export const network = vi.fn<(address: string, init?: RequestInit) => Promise<Response>>(
  async (address, init = {}) => {
    // Works on a copy, so the cookie shows up neither in the caller's headers nor in the recorded
    // calls.
    const headers = new Headers(init.headers)
    headers.set('cookie', `${WORLD_COOKIE}=${world}`)
    return app.fetch(new Request(address, { ...init, headers }))
  },
)

export function resetGateway() {
  world = crypto.randomUUID()
  // Forgets the recorded calls but keeps the implementation.
  network.mockClear()
  vi.stubGlobal('fetch', network)
}

const steer = (path: string, body: object) =>
  network(`${API_HOST}/gateway/${path}`, { method: 'POST', body: JSON.stringify(body) })

export const addFault = (fault: Fault) => steer('faults', fault)
export const setTokenLifetime = (lifetime: number) => steer('tokens', { lifetime })

/**
 * This lookup goes through `network` too, so the mock records it as one more call.
 */
export async function callsOf(call: string) {
  const answer = await network(`${API_HOST}/gateway/calls?call=${encodeURIComponent(call)}`)
  return (await answer.json()) as Call[]
}
