/** An argument of queries that some screens ask by the way, such as the widgets of the home page. */
export interface ErrorPageOption {
  /** Keeps a server error off the full error page. */
  useErrorBoundary?: false | 'reportOnly'
}

/** For `serializeQueryArgs`: whoever asks, by the way or not, shares the answer. */
export const ignoreErrorPageOption = <Arguments extends object>({ queryArgs }: { queryArgs: Arguments }) => ({
  ...queryArgs,
  useErrorBoundary: undefined,
})
