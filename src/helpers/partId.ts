/** The test id of an element's part; undefined if the element has none. */
export const partId = (testId: string | undefined, part: string) => (testId ? `${testId}-${part}` : undefined)
