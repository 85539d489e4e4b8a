import { logError } from '@/telemetry/logError'

/** The purifier weighs more than most screens, and most sites have no drawings. */
async function toDrawingAddress(markup: string) {
  try {
    const { toSvgFile } = await import('../misc/sanitize')
    return `data:image/svg+xml;charset=utf-8,${encodeURIComponent(toSvgFile(markup))}`
  } catch (error) {
    logError('A drawing can’t be checked', error)
    return undefined
  }
}

/** Makes an address for a picture element of what the images service delivers: SVG markup, an address or base64. */
export async function toImageAddress(content: string) {
  if (!content || content.startsWith('data:')) return content || undefined
  return content.trimStart().startsWith('<') ? toDrawingAddress(content) : `data:image/png;base64,${content}`
}
