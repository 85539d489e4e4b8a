import { logError } from '@/telemetry/logError'

/** Reads a JSON value from `localStorage`; null if there is none, or none that can be parsed. */
export function readKeptValue(key: string): unknown {
  try {
    return JSON.parse(localStorage.getItem(key) ?? 'null')
  } catch {
    return null
  }
}

/** Writes a JSON value to `localStorage`; returns false, and throws nothing, when that is full. */
export function keepValue(key: string, value: unknown) {
  try {
    localStorage.setItem(key, JSON.stringify(value))
    return true
  } catch (error) {
    logError(`The device can’t keep ${key}`, error)
    return false
  }
}
