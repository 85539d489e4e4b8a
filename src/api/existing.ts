/** Makes a failure of an answer that lacks what was asked for. */
export function existing<Part>(part: Part | null | undefined) {
  if (!part) throw new Error('The answer is incomplete')
  return part
}
