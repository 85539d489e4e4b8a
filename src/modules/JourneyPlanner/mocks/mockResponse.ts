/*
 * Pairs each mocked request with a status and the name of an export of `bodies`.
 */
import { createMockAnswers } from '@/api/mockAnswer'

export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({
    getOrigins: answer(200, 'stops'),
    getDestinations: answer(200, 'stops'),
    getSchedules: answer(200, 'schedules'),
  }),
)
