import { LOCAL_STORAGE_KEYS, MINUTE } from '@/config/constants'

/** Tokens are refreshed this long before they expire, so that they are still valid when the request arrives. */
const REFRESH_MARGIN = 5000

const tokenValidity = () => Number(localStorage.getItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN_VALID_UNTIL) || NaN)

/**
 * A token that was just issued is trusted for this long, even if a device whose clock runs ahead takes it for expired.
 */
const MINIMUM_LIFETIME = 5 * MINUTE
let tokenInDoubt = { validity: NaN, trustedUntil: 0 }

/** Call this after storing a newly issued token. */
export function noteFreshToken() {
  const validity = tokenValidity()
  if (validity - REFRESH_MARGIN < Date.now())
    tokenInDoubt = { validity, trustedUntil: performance.now() + MINIMUM_LIFETIME }
}

export const isAccessTokenValid = () =>
  tokenValidity() - REFRESH_MARGIN >= Date.now() ||
  (tokenValidity() === tokenInDoubt.validity && performance.now() < tokenInDoubt.trustedUntil)

/** Whether the session can be renewed. Users of a workplace link have no such token; `hasSession` finds them, too. */
export const hasRefreshToken = () => Boolean(localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN))

let isRenewalUndecided = false

/** Call this with true when a token refresh got no decision from the server, and with false once it has one. */
export const noteRenewal = (isUndecided: boolean) => {
  isRenewalUndecided = isUndecided
}

/** Whether tokens can't be refreshed for now: the device is offline, or the server does not answer. */
const isRenewalDelayed = () => !navigator.onLine || (isRenewalUndecided && hasRefreshToken())

/** While tokens can't be refreshed, an expired one still counts. */
export const isLoggedIn = () =>
  isAccessTokenValid() || (isRenewalDelayed() && Number.isFinite(tokenValidity()))
