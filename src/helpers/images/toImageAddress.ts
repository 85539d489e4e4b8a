import { logError } from '@/telemetry/logError'

/** The sanitiser loads only here: it is larger than most screens, and most sites have no SVG images. */
async function toDrawingAddress(markup: string) {
  try {
    const { toSvgFile } = await import('../misc/sanitize/sanitize')
    return `data:image/svg+xml;charset=utf-8,${encodeURIComponent(toSvgFile(markup))}`
  } catch (error) {
    logError('A drawing can’t be checked', error)
    return undefined
  }
}

/** The `src` of an image element for what the images service delivers: SVG markup, a data URL or base64. */
export async function toImageAddress(content: string) {
  if (!content || content.startsWith('data:')) return content || undefined
  return content.trimStart().startsWith('<') ? toDrawingAddress(content) : `data:image/png;base64,${content}`
}
