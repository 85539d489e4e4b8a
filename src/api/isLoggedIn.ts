import { LOCAL_STORAGE_KEYS, MINUTE } from '@/config/constants'

/** A token is renewed this long before it ends, so that it still counts when the request arrives. */
const REFRESH_MARGIN = 5000

const tokenValidity = () => Number(localStorage.getItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN_VALID_UNTIL) || NaN)

/** What the server has just issued is good at least this long, though the device's clock runs ahead and says otherwise. */
const LEAST_LIFETIME = 5 * MINUTE
let tokenInDoubt = { validity: NaN, trustedUntil: 0 }

/** To be told that the stored token is a new one. */
export function noteFreshToken() {
  const validity = tokenValidity()
  if (validity < Date.now()) tokenInDoubt = { validity, trustedUntil: performance.now() + LEAST_LIFETIME }
}

export const isAccessTokenValid = () =>
  tokenValidity() - REFRESH_MARGIN >= Date.now() ||
  (tokenValidity() === tokenInDoubt.validity && performance.now() < tokenInDoubt.trustedUntil)

/** Whether somebody has signed in and not out again, though their access token may have to be renewed. */
export const hasRefreshToken = () => Boolean(localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN))

let isRenewalUndecided = false

/** To be told when the server could not decide about a renewal, and when it has. */
export const noteRenewal = (isUndecided: boolean) => {
  isRenewalUndecided = isUndecided
}

/** Where nobody can renew a token, offline or with a connection that lets nothing through, an expired one still counts. */
export const isLoggedIn = () =>
  isAccessTokenValid() || ((isRenewalUndecided || !navigator.onLine) && Number.isFinite(tokenValidity()))
