/** A GUID that is always the same for the same kind and number. */
export const createId = (kind: number, number: number) =>
  `${kind.toString(16).padStart(8, '0')}-5b3e-4c1d-9a70-${number.toString(16).padStart(12, '0')}`
