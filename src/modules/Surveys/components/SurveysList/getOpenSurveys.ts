import type { SurveyRecord } from '../../types/survey'

/** What can be answered at the moment, the newest first; of one moment in the server's order. */
export function getOpenSurveys(surveys: SurveyRecord[], now = new Date().toISOString()) {
  const open = surveys.filter(
    ({ publishedDate, expiryDate }) =>
      publishedDate && publishedDate <= now && (!expiryDate || expiryDate >= now),
  )
  return open.toSorted((a, b) => (b.publishedDate ?? '').localeCompare(a.publishedDate ?? ''))
}
