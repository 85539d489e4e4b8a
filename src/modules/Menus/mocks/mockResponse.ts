import { createMockAnswers } from '@/api/mockAnswer'

/** What the menus' endpoints answer in the mock mode. */
export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({
    getFoodFacilities: answer(200, 'foodFacilities'),
    getMenus: answer(200, 'menus'),
  }),
)
