import type { MockResponse } from './types'

/** Makes a module's canned answers; their bodies load only in the mock mode. */
export const createMockAnswers =
  <Bodies extends object>(loadBodies: () => Promise<Bodies>) =>
  (status: number, body?: keyof Bodies): MockResponse => ({
    ok: status < 300,
    status,
    json: async () => body && (await loadBodies())[body],
  })
