import { createMockAnswers } from '@/api/mockAnswer'

/** What the contacts' endpoint answers in the mock mode. */
export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({ getContacts: answer(200, 'contacts') }),
)
