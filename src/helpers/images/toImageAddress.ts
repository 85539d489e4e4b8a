/** Makes an address for a picture element of what the images service delivers: SVG markup, an address or base64. */
export function toImageAddress(content: string) {
  if (content.startsWith('data:')) return content
  if (content.trimStart().startsWith('<'))
    return `data:image/svg+xml;charset=utf-8,${encodeURIComponent(content)}`
  return `data:image/png;base64,${content}`
}
