import { keepValue, readKeptValue } from '@/helpers/keptValue'

const KEY = 'signInKind'

interface SignInKind {
  isGuest?: boolean
  isSSOUser?: boolean
}

export const readSignInKind = () => readKeptValue(KEY) as SignInKind | null

/** Another tab's sign-in doesn't change this page, which is still the last user's until it has reloaded. */
let isGuest = Boolean(readSignInKind()?.isGuest)

/** Whether the device was last used by a guest. */
export const isGuestHere = () => isGuest

/** Opens the data of guests or that of users on this page, which signs somebody in. */
export function openDataFor(kind: SignInKind) {
  isGuest = Boolean(kind.isGuest)
}

/** Stored together with the tokens, as a reload may come before the rest of the state has been persisted. */
export const keepSignInKind = ({ isGuest, isSSOUser }: SignInKind) =>
  keepValue(KEY, { isGuest: Boolean(isGuest), isSSOUser: Boolean(isSSOUser) })
