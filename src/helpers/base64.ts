/** Reads base64 with blanks in it, as data addresses may have them. */
export function base64ToBytes(base64: string) {
  return Uint8Array.from(atob(base64.replace(/\s/g, '')), character => character.charCodeAt(0))
}

/** What a data address holds, which of an empty file is "data:" alone; any other text is base64 already. */
export const getPayload = (source: string) => source.replace(/^data:[^,]*,?/, '').trim()

export const decodeBase64 = (base64: string) => new TextDecoder().decode(base64ToBytes(base64))

export function encodeBase64(text: string) {
  const bytes = new TextEncoder().encode(text)
  return btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''))
}
