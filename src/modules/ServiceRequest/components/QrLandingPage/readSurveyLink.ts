import { SURVEY_HOST } from '@/config/settings'
import { decodeBase64 } from '@/helpers/base64'

/** The address behind a printed code's survey; false for one that leads elsewhere or can't be read. */
export function readSurveyLink(encoded: string | null) {
  if (!encoded) return undefined
  try {
    // In a query a "+" reads as a blank.
    const { protocol, host, href } = new URL(decodeBase64(encoded.replaceAll(' ', '+')))
    return protocol === 'https:' && host === SURVEY_HOST && href
  } catch {
    return false
  }
}
