/** Splits a text into words: for long lists of names, which are easier to read without quotes. */
export const words = (text: string) => text.trim().split(/\s+/)
