/** A query argument for screens that can do without the answer, such as the home page with its widgets. */
export interface ErrorPageOption {
  /** Keeps a server error from replacing the screen with the error page. */
  useErrorBoundary?: false | 'reportOnly'
}

/** For `serializeQueryArgs`: calls with and without the option share one cache entry. */
export const ignoreErrorPageOption = <Arguments extends object>({ queryArgs }: { queryArgs: Arguments }) => ({
  ...queryArgs,
  useErrorBoundary: undefined,
})
