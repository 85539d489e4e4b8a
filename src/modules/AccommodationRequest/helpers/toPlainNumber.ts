const MOST_DIGITS = 15

/**
 * The form takes digits and "+" only, and the account has numbers like "+33 (0)6 12 34 56 78". What is more than one
 * number, or none, stays as it is for the user to put right.
 */
export function toPlainNumber(text: string) {
  const plain = text.replaceAll(/[\s.\-‐‑]/g, '').replace(/^((?:\+|00)\d{1,3})\(0\)/, '$1')
  return plain.replaceAll(/\D/g, '').length > MOST_DIGITS ? text : plain
}
