/**
 * The record of an answer, with the id that it was requested by, as some answers lack it; undefined if there is none.
 */
export function readRecord<Item extends { id?: string | null }>(answer: Item | null | undefined, id: string) {
  if (!answer || typeof answer !== 'object' || Object.keys(answer).length === 0) return undefined
  return { ...answer, id: answer.id || id }
}
