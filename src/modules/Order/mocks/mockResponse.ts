/*
 * Answers getMenus with the sample menus and status 200; the bodies are imported through a
 * function instead of up front.
 */
import { createMockAnswers } from '@/api/mockAnswer'

export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({ getMenus: answer(200, 'menus') }),
)
