import { createMockAnswers } from '@/api/mockAnswer'

/** What the menus' endpoint answers in the mock mode. */
export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({ getMenus: answer(200, 'menus') }),
)
