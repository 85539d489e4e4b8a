/** The test id of a part of an element: nothing when the element has none. */
export const partId = (testId: string | undefined, part: string) => (testId ? `${testId}-${part}` : undefined)
