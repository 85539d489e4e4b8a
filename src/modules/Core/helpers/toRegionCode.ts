/** Validates a region code from a link; empty if it is invalid. */
export const toRegionCode = (text: string | null) =>
  /^[A-Za-z0-9]{2,10}$/.test(text ?? '') ? (text ?? '') : ''
