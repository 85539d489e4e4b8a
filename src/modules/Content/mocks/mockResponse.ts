/*
 * Answers both requests with status 200, naming exports of the bodies.
 */
import { createMockAnswers } from '@/api/mockAnswer'

export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({ getHome: answer(200, 'home'), getContent: answer(200, 'article') }),
)
