/*
 * Answers the three requests with status 200 and the named exports of bodies.
 */
import { createMockAnswers } from '@/api/mockAnswer'

export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({
    getRequests: answer(200, 'requests'),
    getRequest: answer(200, 'request'),
    createRequest: answer(200, 'created'),
  }),
)
