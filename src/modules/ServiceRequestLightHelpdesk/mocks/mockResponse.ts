/*
 * Supplies mock answers for both endpoints, importing the bodies on demand.
 */
import { createMockAnswers } from '@/api/mockAnswer'

export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({ getPage: answer(200, 'page'), getExport: answer(200) }),
)
