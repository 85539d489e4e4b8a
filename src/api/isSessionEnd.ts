import { hasSession } from '@/modules/Core/helpers/tokensHelpers'

/**
 * Whether a call failed because the session has expired. The client then opens the login by itself, and afterwards the
 * page again.
 */
export const isSessionEnd = (error: object | undefined) =>
  error !== undefined && 'status' in error && error.status === 401 && !hasSession()
