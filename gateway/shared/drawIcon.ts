/**
 * Returns the bytes of an SVG with a letter in a ring; the letter is inserted unescaped, so it
 * must not be `<` or `&`.
 */
export const drawIcon = (letter: string) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24">` +
      `<circle cx="12" cy="12" r="10" fill="none" stroke="currentColor" stroke-width="2"/>` +
      `<text x="12" y="16" font-size="11" text-anchor="middle" fill="currentColor">${letter}</text></svg>`,
  )
