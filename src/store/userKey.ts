import { md5 } from '@/helpers/md5'

/** Where the device keeps what a module holds for one user, without naming the user. */
export const getUserKey = (moduleId: string, contactId = '') => md5(`${moduleId}|${contactId}`)
