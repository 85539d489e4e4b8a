import { keepValue, readKeptValue } from '@/helpers/keptValue'
import type { CoreUser } from '../types/coreState'

const KEY = 'signInKind'

type SignInKind = Pick<CoreUser, 'isGuest' | 'isSSOUser'>

/** Stored together with the tokens, as a reload may come before the rest of the state has been persisted. */
export const keepSignInKind = ({ isGuest = false, isSSOUser = false }: SignInKind) =>
  keepValue(KEY, { isGuest, isSSOUser })

export const readSignInKind = () => readKeptValue(KEY) as SignInKind | null
