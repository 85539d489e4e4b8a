/** Ends the label of a required field, on the line of its last word. */
export const REQUIRED_MARK = '\u00a0*'

export const markRequired = (name: string, isRequired = false) => (isRequired ? name + REQUIRED_MARK : name)
