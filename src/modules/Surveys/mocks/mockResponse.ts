import { createMockAnswers } from '@/api/mockAnswer'

/** What the surveys' endpoints answer in the mock mode. */
export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({ getSurveyList: answer(200, 'surveys') }),
)
