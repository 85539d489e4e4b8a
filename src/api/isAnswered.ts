/** Whether a call failed with an answer of the server, and not for want of one. */
export const isAnswered = (error: object | undefined) =>
  error !== undefined && 'status' in error && Boolean(error.status)
