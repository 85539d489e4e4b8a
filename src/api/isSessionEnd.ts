import { hasSession } from '@/modules/Core/helpers/tokensHelpers'

/** The call came too late for its session. The client leads to the login by itself, and then back to the page. */
export const isSessionEnd = (error: object | undefined) =>
  error !== undefined && 'status' in error && error.status === 401 && !hasSession()
