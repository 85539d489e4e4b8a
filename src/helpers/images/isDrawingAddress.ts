const READABLE_TYPE = /^[\w.+-]+\/[\w.+-]+$/

/**
 * Whether a text is the data URL of an SVG, read as browsers do: without white space, and in upper or lower case. One
 * whose type can't be read counts too, as a browser may still find an SVG in it.
 */
export function isDrawingAddress(source: string) {
  const comma = source.indexOf(',')
  const head = source.slice(0, Math.max(comma, 0)).replaceAll(/[\s\p{Cc}]/gu, '')
  const [, type] = /^data:([^;]*)/i.exec(head) ?? []
  return Boolean(type) && (!READABLE_TYPE.test(type!) || /svg/i.test(type!))
}
