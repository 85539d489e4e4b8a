import { USE_MOCK_DATA } from '@/config/settings'
import type { MockResponse } from './types'

/**
 * Creates a module's mock responses. Outside the mock mode there are none, and the file with their bodies never loads.
 */
export function createMockAnswers<Bodies extends object, Answers extends Record<string, MockResponse>>(
  loadBodies: () => Promise<Bodies>,
  list: (answer: (status: number, body?: keyof Bodies) => MockResponse) => Answers,
): Answers {
  if (!USE_MOCK_DATA) return {} as Answers
  return list((status, body) => ({
    ok: status < 300,
    status,
    json: async () => body && (await loadBodies())[body],
  }))
}
