/** The words of a text, for long lists of names that read better without quotes. */
export const words = (text: string) => text.trim().split(/\s+/)
