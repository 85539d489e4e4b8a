/** A region code that came from a link, or nothing when it is none. */
export const toRegionCode = (text: string | null) =>
  /^[A-Za-z0-9]{2,10}$/.test(text ?? '') ? (text ?? '') : ''
