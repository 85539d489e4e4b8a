import { keepValue, readKeptValue } from '@/helpers/keptValue'
import type { CoreUser } from '../types/coreState'

const KEY = 'signInKind'

type SignInKind = Pick<CoreUser, 'isGuest' | 'isSSOUser'>

/** Stands beside the tokens at once; the rest of the state is kept a moment later, and a reload may come before. */
export const keepSignInKind = ({ isGuest = false, isSSOUser = false }: SignInKind) =>
  keepValue(KEY, { isGuest, isSSOUser })

export const readSignInKind = () => readKeptValue(KEY) as SignInKind | null
