import { MINUTE } from '@/config/constants'
import { keepValue, readKeptValue } from '@/helpers/keptValue'

const STORE = 'pendingSignOn'
const SIGN_ON_TIMEOUT = 30 * MINUTE

interface PendingSignOn {
  username: string
  geocode: string
  startedAt: number
}

/** Stored on the device, as a phone may restart the app before the single sign-on is completed. */
export const rememberSignOn = (username: string, geocode: string) =>
  keepValue(STORE, { username, geocode, startedAt: Date.now() })

/** Whether this single sign-on was started on this device. Each one counts once. */
export function takeSignOn(username: string, geocode: string) {
  const pending = readKeptValue(STORE) as PendingSignOn | null
  localStorage.removeItem(STORE)
  return (
    pending?.username.toLowerCase() === username.toLowerCase() &&
    pending.geocode === geocode &&
    Date.now() - pending.startedAt < SIGN_ON_TIMEOUT
  )
}
