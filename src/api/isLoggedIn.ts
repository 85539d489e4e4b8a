import { LOCAL_STORAGE_KEYS } from '@/config/constants'

/** A token is renewed this long before it ends, so that it still counts when the request arrives. */
const REFRESH_MARGIN = 5000

const tokenValidity = () => Number(localStorage.getItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN_VALID_UNTIL) || NaN)

export const isAccessTokenValid = () => tokenValidity() - REFRESH_MARGIN >= Date.now()

/** Offline, nobody can renew a token, so an expired one still counts. */
export const isLoggedIn = () =>
  isAccessTokenValid() || (!navigator.onLine && Number.isFinite(tokenValidity()))
