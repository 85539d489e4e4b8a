import { md5 } from '@/helpers/md5'

const KEY = 'lastUser'

/** A hash, so that the device doesn't store the user's name. */
const toMark = (username: string) => md5(username.toLowerCase())

export const hasLastUser = () => localStorage.getItem(KEY) !== null

/** Whether this is the user who last signed in with an account. Guests in between don't count. */
export const isLastUser = (username: string) => localStorage.getItem(KEY) === toMark(username)

export const keepLastUser = (username: string) => localStorage.setItem(KEY, toMark(username))
