import { logError } from '@/telemetry/logError'

/** What the device keeps under the key; null for nothing, and for a text that can't be read. */
export function readKeptValue(key: string): unknown {
  try {
    return JSON.parse(localStorage.getItem(key) ?? 'null')
  } catch {
    return null
  }
}

/** Answers whether the device had room for the value; nothing else happens without it. */
export function keepValue(key: string, value: unknown) {
  try {
    localStorage.setItem(key, JSON.stringify(value))
    return true
  } catch (error) {
    logError(`The device can’t keep ${key}`, error)
    return false
  }
}
