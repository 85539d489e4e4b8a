import { md5 } from '@/helpers/md5'

const KEY = 'lastUser'

interface SignedInUser {
  username: string
  isGuest?: boolean
}

/** A hash, so that the device doesn't store the user's name. All guests count as one user. */
const toMark = ({ username, isGuest }: SignedInUser) => (isGuest ? 'guest' : md5(username.toLowerCase()))

export const hasLastUser = () => localStorage.getItem(KEY) !== null

export const isLastUser = (user: SignedInUser) => localStorage.getItem(KEY) === toMark(user)

export const keepLastUser = (user: SignedInUser) => localStorage.setItem(KEY, toMark(user))
