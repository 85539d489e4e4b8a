import { MINUTE } from '@/config/constants'
import { keepValue, readKeptValue } from '@/helpers/keptValue'

const STORE = 'pendingSignOn'
const LONGEST_SIGN_ON = 30 * MINUTE

interface PendingSignOn {
  username: string
  geocode: string
  startedAt: number
}

/** Remembers a sign-on that leaves the app; a phone may start the app anew before it comes back. */
export const rememberSignOn = (username: string, geocode: string) =>
  keepValue(STORE, { username, geocode, startedAt: Date.now() })

/** Whether this client started the sign-on that comes back; it counts once. */
export function takeSignOn(username: string, geocode: string) {
  const pending = readKeptValue(STORE) as PendingSignOn | null
  localStorage.removeItem(STORE)
  return (
    pending?.username.toLowerCase() === username.toLowerCase() &&
    pending.geocode === geocode &&
    Date.now() - pending.startedAt < LONGEST_SIGN_ON
  )
}
