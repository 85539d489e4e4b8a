import { SURVEY_HOST } from '@/config/settings'

interface SurveyParticulars {
  campaignId: string
  siteName: string
  surveyReceiverEmail: string
}

/** Replaces the placeholders in a link from the site's setup: "https://…/?c={$0}&site={$1}&to={$2}". */
export const fillLink = (template: string, particulars: SurveyParticulars) =>
  template
    .replace('{$0}', () => particulars.campaignId)
    .replace('{$1}', () => encodeURIComponent(particulars.siteName))
    .replace('{$2}', () => particulars.surveyReceiverEmail)

function decode(text: string) {
  try {
    return decodeURI(text)
  } catch {
    return text
  }
}

/** The area that the survey is about, from the link's "Zones" parameter; without one, the whole link. */
export function readZone(link: string) {
  const zone = /^.*Zones=(.*?)(?:&Loc|$)/s.exec(link)?.[1]
  return decode(zone ?? link)
}

/** The user's data must only be sent to the vendor's own pages. */
export function isSurveyPlatform(link: string) {
  if (!SURVEY_HOST || !URL.canParse(link)) return false
  const { protocol, host } = new URL(link)
  return protocol === 'https:' && `.${host}`.endsWith(`.${SURVEY_HOST}`)
}
