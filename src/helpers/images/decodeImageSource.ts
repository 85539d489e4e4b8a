import { decodeBase64, getPayload } from '../base64'
import { isDrawingAddress } from './isDrawingAddress'

const UNKNOWN_FILE = 'data:application/octet-stream;base64,'

/** Some files were uploaded as the text of a data address; the first characters tell. */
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
    // One damaged picture must not take the others with it.
    return source
  }
}

/**
 * What a screen can use of a stored data address: markup of a drawing, else the address or its base64. A drawing whose
 * markup nobody can read, and so nobody can check, is none.
 */
export function decodeImageSource(source: string) {
  const content = tryToDecode(source)
  return isDrawingAddress(content) ? '' : content
}
