/** The values of the date filter, which the server uses as well. */
export const DATE_FILTER = { PAST: 'past', FUTURE: 'future' } as const
