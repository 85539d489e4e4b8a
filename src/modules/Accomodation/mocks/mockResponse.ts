/*
 * Assigns mock answers to the endpoints; the body of a posted action takes two seconds to read.
 */
import { createMockAnswers } from '@/api/mockAnswer'
import { waitSeconds } from '@/helpers/misc/wait'

export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({
    getStays: answer(200, 'stays'),
    getStay: answer(200, 'stay'),
    postAction: { ...answer(200), json: () => waitSeconds(2) },
  }),
)
