const OPENING = '[lang:'
const CLOSING = '[/lang:'

interface TextPart {
  /** Undefined for text that is shown in every language. */
  language?: string
  text: string
}

const textAfter = (text: string, mark: string) => text.slice(text.indexOf(mark) + mark.length)

/**
 * Splits the text after an opening mark, such as "en-GB]text[/lang:en-GB]more", into the block and the text behind it.
 */
function parseBlock(piece: string): TextPart[] {
  const closing = piece.indexOf(CLOSING)
  if (closing < 1) return [{ text: piece }]
  const block = piece.slice(0, closing)
  return [
    { language: block.split(']', 1)[0], text: textAfter(block, ']') },
    { text: textAfter(piece.slice(closing), ']') },
  ]
}

/**
 * Removes the blocks of all languages but one: the given language, or the text's first one if it has no block for that.
 */
export function selectLanguage(text: string, language: string | undefined) {
  if (!text.includes(OPENING)) return text
  const parts = text.split(OPENING).flatMap(parseBlock)
  const languages = parts.flatMap(part => part.language ?? [])
  const shown = language !== undefined && languages.includes(language) ? language : languages[0]
  return parts
    .filter(part => part.language === undefined || part.language === shown)
    .map(part => part.text)
    .join('')
}
