import { createMockAnswers } from '@/api/mockAnswer'

/** What the module's endpoints answer in the mock mode. */
export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({
    getRequests: answer(200, 'requests'),
    getRequest: answer(200, 'request'),
    createRequest: answer(200, 'created'),
  }),
)
