/** Whether a data URL holds an SVG, read as browsers do: without white space, and in upper or lower case. */
export function isDrawingAddress(source: string) {
  const [, head = ''] = /^([^<,]*),/.exec(source) ?? []
  return /data:.*image\/svg/i.test(head.replaceAll(/\s/g, ''))
}
