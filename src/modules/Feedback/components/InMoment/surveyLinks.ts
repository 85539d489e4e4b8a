import { SURVEY_HOST } from '@/config/settings'

interface SurveyParticulars {
  campaignId: string
  siteName: string
  surveyReceiverEmail: string
}

/** Puts the site's particulars into a link as the setup holds it: "https://…/?c={$0}&site={$1}&to={$2}". */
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

/** The part of the workplace that a survey is about, as its link names it; a link without one stands for itself. */
export function readZone(link: string) {
  const zone = /^.*Zones=(.*?)(?:&Loc|$)/s.exec(link)?.[1]
  return decode(zone ?? link)
}

/** Only the vendor's own pages may learn who answers. */
export function isSurveyPlatform(link: string) {
  if (!SURVEY_HOST || !URL.canParse(link)) return false
  const { protocol, host } = new URL(link)
  return protocol === 'https:' && `.${host}`.endsWith(`.${SURVEY_HOST}`)
}
