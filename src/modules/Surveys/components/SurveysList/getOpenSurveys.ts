import type { SurveyRecord } from '../../types/survey'

/** The surveys that can be answered now, the newest first. */
export function getOpenSurveys(surveys: SurveyRecord[], now = new Date().toISOString()) {
  const open = surveys.filter(
    ({ publishedDate, expiryDate }) =>
      publishedDate && publishedDate <= now && (!expiryDate || expiryDate >= now),
  )
  return open.toSorted((a, b) => (b.publishedDate ?? '').localeCompare(a.publishedDate ?? ''))
}
