interface SentencePart {
  text: string
  /** The number of the blank after the text; undefined at the end of the sentence. */
  blank?: number
}

/** The visible parts: up to the current blank, and further if the next blanks are filled already. */
export function splitSentence(sentence: string, current: number, filled: (string | undefined)[]) {
  const parts: SentencePart[] = []
  // The group in the pattern makes `split` return texts and blank numbers alternately.
  const pieces = sentence.split(/\{(\d)\}/)
  for (let index = 0; index < pieces.length - 1; index += 2) {
    const blank = Number(pieces[index + 1])
    parts.push({ text: pieces[index]!, blank })
    if (current <= blank && !filled[blank + 1]) return parts
  }
  return [...parts, { text: pieces.at(-1)! }]
}
