import { md5 } from '@/helpers/md5'
import { AuditStateCacheService } from '@/services/AuditStateCacheService'
import { readInTime } from '@/services/deviceDatabase'
import { logError } from '@/telemetry/logError'

const KEY = 'lastUser'

/** A hash, so that the device doesn't store the user's name. */
const toMark = (username: string) => md5(username.toLowerCase())

export const hasLastUser = () => localStorage.getItem(KEY) !== null

/** Whether this is the user who last signed in with an account. Guests in between don't count. */
export const isLastUser = (username: string) => localStorage.getItem(KEY) === toMark(username)

/**
 * Like `isLastUser`, also on a phone short of space that has deleted all but its database: the unsent audits there have
 * the mark beside them. The data of users must be open, as guests have a database of their own.
 */
export async function isLastOnDevice(username: string) {
  if (hasLastUser()) return isLastUser(username)
  try {
    const mark = await readInTime(AuditStateCacheService.getInstance().getValue<string>(KEY))
    return mark === toMark(username)
  } catch (error) {
    logError('The last user can’t be read', error)
    return false
  }
}

export function keepLastUser(username: string) {
  const mark = toMark(username)
  localStorage.setItem(KEY, mark)
  AuditStateCacheService.getInstance()
    .setValue(KEY, mark)
    .catch((error: unknown) => logError('The last user could not be noted', error))
}
