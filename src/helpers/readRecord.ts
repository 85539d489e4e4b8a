/** What was asked for by its id, which some answers leave out; undefined when the answer holds no record at all. */
export function readRecord<Item extends { id?: string | null }>(answer: Item | null | undefined, id: string) {
  if (!answer || typeof answer !== 'object' || Object.keys(answer).length === 0) return undefined
  return { ...answer, id: answer.id || id }
}
