import { isAccessTokenValid } from '@/api/isLoggedIn'
import { exchange, prepareRequest } from '@/api/transport'
import type { ApiRequest } from '@/api/types'
import { FALLBACK_LANGUAGE, LOCAL_STORAGE_KEYS } from '@/config/constants'
import { USE_MOCK_DATA } from '@/config/settings'
import { getLastLanguage } from '@/languages/lastLanguage'
import { corePaths } from '@/modules/Core/api/corePaths'
import { getApiEndpoints, WORKPLACE_LOGIN } from '@/modules/Core/config'
import type { UserContext } from '@/modules/Core/types/userContext'
import { preloadTexts } from './preloadFiles'

const { baseUrl, contextUrl, themeUrl, availableServicesUrl, legalDocumentsVersion } = corePaths()
const lastLanguage = getLastLanguage() ?? FALLBACK_LANGUAGE
const answers: NonNullable<typeof globalThis.earlyAnswers> = new Map()

/** Sends the same request as the client would, so that the client finds the answer by its URL. */
function prefetch(
  path: string,
  details: Pick<ApiRequest, 'params' | 'headers'> = {},
  language = lastLanguage,
) {
  const { url, headers } = prepareRequest({ ...details, method: 'GET', url: baseUrl + path }, language)
  const token = localStorage.getItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN)
  // An expired token can't be refreshed here. Only the geographies are requested without one, and they need none.
  if (token && isAccessTokenValid()) headers.set('authorization', `Bearer ${token}`)
  const controller = new AbortController()
  const answer = exchange(url, { headers, signal: controller.signal })
  answers.set(url, { answer, language, giveUp: () => controller.abort() })
  answer.catch(() => undefined) // The client retries.
  return answer
}

async function prefetchHome() {
  void prefetch(`/${legalDocumentsVersion}/legaldocuments/acknowledgements`)
  const { status, text } = await prefetch(contextUrl)
  if (status !== 200) return
  const { site, theme, preferredLanguage } = JSON.parse(text) as UserContext
  const languageCode = preferredLanguage?.languageCode ?? lastLanguage
  preloadTexts(languageCode)
  const geoCode = localStorage.getItem(LOCAL_STORAGE_KEYS.CURRENT_GEO_CODE)
  const siteInPath = availableServicesUrl.includes(':siteId')
  if (theme) void prefetch(themeUrl, {}, languageCode)
  if (geoCode)
    void prefetch(
      `/${legalDocumentsVersion}/legaldocuments`,
      { params: { geoCode, languageCode } },
      languageCode,
    )
  if (site?.id) {
    const params = siteInPath ? undefined : { siteId: site.id }
    void prefetch(availableServicesUrl.replace(':siteId', site.id), { params }, languageCode)
  }
}

/** Prefetches the answers that the first page waits for, while the client's own script is still loading. */
export function prefetchAnswers() {
  // A link from a workplace portal signs in another user; the stored token must not be used for them.
  if (USE_MOCK_DATA || window.location.pathname === WORKPLACE_LOGIN) return
  globalThis.earlyAnswers = answers
  // After the first visit the geographies are stored on the device.
  if (!getLastLanguage()) void prefetch(getApiEndpoints().getGeographies, { headers: { RegionCode: 'EU' } })
  if (isAccessTokenValid()) prefetchHome().catch(() => undefined)
}
