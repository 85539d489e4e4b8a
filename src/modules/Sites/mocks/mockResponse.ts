/*
 * Pairs each site call with a status and the name of an export in bodies; `selectSite` answers 202
 * and names no body.
 */
import { createMockAnswers } from '@/api/mockAnswer'

export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({
    getSites: answer(200, 'sites'),
    getPublicSites: answer(200, 'publicSites'),
    getSiteByCode: answer(200, 'siteByCode'),
    selectSite: answer(202),
    setInitialSiteAndContract: answer(200, 'nothing'),
  }),
)
