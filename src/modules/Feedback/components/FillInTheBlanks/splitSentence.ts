interface SentencePart {
  text: string
  /** The number of the blank that follows the text; the end of the sentence has none. */
  blank?: number
}

/** The part of the sentence that shows: up to the blank in question, unless the next one is filled already. */
export function splitSentence(sentence: string, current: number, filled: (string | undefined)[]) {
  const parts: SentencePart[] = []
  // Texts and numbers take turns.
  const pieces = sentence.split(/\{(\d)\}/)
  for (let index = 0; index < pieces.length - 1; index += 2) {
    const blank = Number(pieces[index + 1])
    parts.push({ text: pieces[index]!, blank })
    if (current <= blank && !filled[blank + 1]) return parts
  }
  return [...parts, { text: pieces.at(-1)! }]
}
