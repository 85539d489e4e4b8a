import 'fake-indexeddb/auto'
import { vi } from 'vitest'
import { setStore } from '@/store/store'
import type { AppStore } from '@/store/types'

/** Stubs for the browser functions that the HTTP client needs. Import this before the code under test. */
export const device = { onLine: true }

const entries = new Map<string, string>()
vi.stubGlobal('navigator', device)
vi.stubGlobal('localStorage', {
  getItem: (key: string) => entries.get(key) ?? null,
  setItem: (key: string, value: string) => void entries.set(key, value),
  removeItem: (key: string) => void entries.delete(key),
  clear: () => entries.clear(),
})

setStore({ getState: () => ({ Shared: { language: { currentLanguageCode: 'fr-FR' } } }) } as AppStore)
