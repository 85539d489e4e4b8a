/*
 * Answers both requests with exports of the bodies, named by string and imported on demand.
 */
import { createMockAnswers } from '@/api/mockAnswer'

export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({ getContentPage: answer(200, 'page'), getChildrenPages: answer(200, 'children') }),
)
