const STORE = 'pendingSignOn'
const LONGEST_SIGN_ON = 30 * 60_000

interface PendingSignOn {
  username: string
  geocode: string
  startedAt: number
}

/** Remembers a sign-on that leaves the app; a phone may start the app anew before it comes back. */
export const rememberSignOn = (username: string, geocode: string) =>
  localStorage.setItem(STORE, JSON.stringify({ username, geocode, startedAt: Date.now() }))

function read(): PendingSignOn | undefined {
  try {
    return JSON.parse(localStorage.getItem(STORE) ?? 'null') as PendingSignOn
  } catch {
    return undefined
  }
}

/** Whether this client started the sign-on that comes back; it counts once. */
export function takeSignOn(username: string, geocode: string) {
  const pending = read()
  localStorage.removeItem(STORE)
  return (
    pending?.username.toLowerCase() === username.toLowerCase() &&
    pending.geocode === geocode &&
    Date.now() - pending.startedAt < LONGEST_SIGN_ON
  )
}
