import { decodeBase64, getPayload } from '../base64'
import { isDrawingAddress } from './isDrawingAddress'

const UNKNOWN_FILE = 'data:application/octet-stream;base64,'

/** Some files were uploaded as the text of a data URL, so their content is encoded twice. */
const holdsDataAddress = (base64: string) => decodeBase64(base64.slice(0, 8)).startsWith('data:')

function decode(source: string) {
  if (isDrawingAddress(source)) return decodeBase64(getPayload(source))
  if (!source.startsWith(UNKNOWN_FILE)) return source
  const payload = getPayload(source)
  return holdsDataAddress(payload) ? getPayload(decodeBase64(payload)) : payload
}

function tryToDecode(source: string) {
  try {
    return decode(source)
  } catch {
    // A damaged image must not prevent the others from loading.
    return source
  }
}

/**
 * Decodes a stored data URL for display: an SVG to its markup, anything else to a data URL or base64. An SVG that can't
 * be decoded can't be sanitised either, and gives an empty text.
 */
export function decodeImageSource(source: string) {
  const content = tryToDecode(source)
  return isDrawingAddress(content) ? '' : content
}
