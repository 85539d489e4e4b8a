/*
 * Answers the four list requests with status 200 and the export of `bodies` that each string
 * names.
 */
import { createMockAnswers } from '@/api/mockAnswer'

export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({
    getFeedbackTypes: answer(200, 'feedbackTypes'),
    getServiceTypes: answer(200, 'serviceTypes'),
    getAreaTypes: answer(200, 'areaTypes'),
    getSubjectTypes: answer(200, 'subjectTypes'),
  }),
)
