/** Signing out breaks off the calls under way; what they were about is nothing to the next user. */
export const isBrokenOff = (error: object | undefined) =>
  error !== undefined && 'name' in error && error.name === 'AbortError'
