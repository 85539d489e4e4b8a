import { createMockAnswers } from '@/api/mockAnswer'

/** What the news' endpoints answer in the mock mode. */
export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({ getHome: answer(200, 'home'), getContent: answer(200, 'article') }),
)
