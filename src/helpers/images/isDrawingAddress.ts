/** Browsers skip the blanks in an address, and read its kind in any case. */
export function isDrawingAddress(source: string) {
  const [, head = ''] = /^([^<,]*),/.exec(source) ?? []
  return /data:.*image\/svg/i.test(head.replaceAll(/\s/g, ''))
}
