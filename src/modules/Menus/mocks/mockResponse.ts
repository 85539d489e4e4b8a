/*
 * Links each endpoint to the export of bodies.ts that answers it, with status 200.
 */
import { createMockAnswers } from '@/api/mockAnswer'

export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({
    getFoodFacilities: answer(200, 'foodFacilities'),
    getMenus: answer(200, 'menus'),
  }),
)
