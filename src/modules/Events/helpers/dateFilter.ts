/** The two directions of the list, as the server and the date filter name them. */
export const DATE_FILTER = { PAST: 'past', FUTURE: 'future' } as const
