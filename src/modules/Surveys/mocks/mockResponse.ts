/*
 * Answers getSurveyList with the sample surveys, imported only on demand.
 */
import { createMockAnswers } from '@/api/mockAnswer'

export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({ getSurveyList: answer(200, 'surveys') }),
)
