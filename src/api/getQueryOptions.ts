/** Whoever reads a page already must not lose it because asking again fails. */
export const getQueryOptions = (isAskedAgain = false, useErrorBoundary?: boolean) => ({
  opts: { useErrorBoundary: isAskedAgain ? false : useErrorBoundary },
})
