/*
 * Names the module's mocked answers. Each has status 200 and the name of an export of `./bodies`,
 * so a renamed export must be changed here too.
 */
import { createMockAnswers } from '@/api/mockAnswer'

export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({
    getComingRequests: answer(200, 'comingRequests'),
    getPastRequests: answer(200, 'pastRequests'),
    getRequest: answer(200, 'request'),
    getSites: answer(200, 'accommodationSites'),
  }),
)
