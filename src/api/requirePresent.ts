/** For `transformResponse`: a call whose answer lacks what was asked for has failed, and its screen offers a retry. */
export function requirePresent<Part>(part: Part | null | undefined) {
  if (!part) throw new Error('The answer is incomplete')
  return part
}
