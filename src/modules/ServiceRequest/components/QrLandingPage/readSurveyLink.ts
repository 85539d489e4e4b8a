import { SURVEY_HOST } from '@/config/settings'
import { decodeBase64 } from '@/helpers/base64'

/**
 * The survey's URL, encoded in a printed code; false if it is invalid or not on the vendor's host. A build without that
 * host has no surveys.
 */
export function readSurveyLink(encoded: string | null) {
  if (!encoded || !SURVEY_HOST) return undefined
  try {
    // Query parameters turn the "+" of base64 into a space.
    const { protocol, host, href } = new URL(decodeBase64(encoded.replaceAll(' ', '+')))
    return ['http:', 'https:'].includes(protocol) && host === SURVEY_HOST && href
  } catch {
    return false
  }
}
