/** Decodes base64, also with white space in it, as data URLs may have. */
export function base64ToBytes(base64: string) {
  return Uint8Array.from(atob(base64.replace(/\s/g, '')), character => character.charCodeAt(0))
}

/** The base64 part of a data URL, empty for the "data:" of an empty file; any other text is returned as it is. */
export const getPayload = (source: string) => source.replace(/^data:[^,]*,?/, '').trim()

export const decodeBase64 = (base64: string) => new TextDecoder().decode(base64ToBytes(base64))

export function encodeBase64(text: string) {
  const bytes = new TextEncoder().encode(text)
  return btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''))
}
