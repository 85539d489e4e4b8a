import { createMockAnswers } from '@/api/mockAnswer'

/** What the content pages' endpoints answer in the mock mode. */
export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({ getContentPage: answer(200, 'page'), getChildrenPages: answer(200, 'children') }),
)
