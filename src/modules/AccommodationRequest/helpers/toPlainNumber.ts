const MAX_DIGITS = 15

/**
 * The form accepts only digits and "+", but accounts have numbers like "+33 (0)6 12 34 56 78". A text that is
 * not exactly one number stays as it is, for the user to correct.
 */
export function toPlainNumber(text: string) {
  const plain = text.replaceAll(/[\s.\-‐‑]/g, '').replace(/^((?:\+|00)\d{1,3})\(0\)/, '$1')
  return plain.replaceAll(/\D/g, '').length > MAX_DIGITS ? text : plain
}
