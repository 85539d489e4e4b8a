import { LOCAL_STORAGE_KEYS } from '@/config/constants'

/** A token is renewed this long before it ends, so that it still counts when the request arrives. */
const REFRESH_MARGIN = 5000

const tokenValidity = () => Number(localStorage.getItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN_VALID_UNTIL) || NaN)

export const isAccessTokenValid = () => tokenValidity() - REFRESH_MARGIN >= Date.now()

let isRenewalUndecided = false

/** To be told when the server could not decide about a renewal, and when it has. */
export const noteRenewal = (isUndecided: boolean) => {
  isRenewalUndecided = isUndecided
}

/** Where nobody can renew a token, offline or with a connection that lets nothing through, an expired one still counts. */
export const isLoggedIn = () =>
  isAccessTokenValid() || ((isRenewalUndecided || !navigator.onLine) && Number.isFinite(tokenValidity()))
