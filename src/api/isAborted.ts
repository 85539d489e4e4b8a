/** Signing out aborts the calls in flight; their outcome is not for the next user to see. */
export const isAborted = (error: object | undefined) =>
  error !== undefined && 'name' in error && error.name === 'AbortError'
