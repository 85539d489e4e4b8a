/*
 * Answers getContacts with status 200 and the contacts from the bodies module.
 */
import { createMockAnswers } from '@/api/mockAnswer'

export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({ getContacts: answer(200, 'contacts') }),
)
