/*
 * Pairs each endpoint's name with a status and, for the queries, the export of `bodies` that
 * serves as the answer.
 */
import { createMockAnswers } from '@/api/mockAnswer'

export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({
    getList: answer(200, 'list'),
    getOne: answer(200, 'event'),
    getPreferences: answer(200, 'eventPreferences'),
    submitReaction: answer(200),
    deleteReaction: answer(200),
    toggleInterest: answer(200),
  }),
)
