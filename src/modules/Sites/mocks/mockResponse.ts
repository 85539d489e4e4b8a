import { createMockAnswers } from '@/api/mockAnswer'
import { USE_MOCK_DATA } from '@/config/settings'

const answer = createMockAnswers(() => import('./bodies'))

const createAnswers = () => ({
  getSites: answer(200, 'sites'),
  getPublicSites: answer(200, 'publicSites'),
  getSiteByCode: answer(200, 'siteByCode'),
  selectSite: answer(202),
  setInitialSiteAndContract: answer(200, 'nothing'),
})

/** What the sites' endpoints answer in the mock mode; other builds have none of it. */
export const mockResponse = USE_MOCK_DATA ? createAnswers() : ({} as ReturnType<typeof createAnswers>)
