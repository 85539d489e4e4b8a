/** Ends the label of a required field, on the line of its last word. */
export const REQUIRED_MARK = '\u00a0*'
