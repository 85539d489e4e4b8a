/*
 * Names the mock answer for each endpoint; the bodies come through a dynamic import.
 */
import { createMockAnswers } from '@/api/mockAnswer'

export const mockResponse = createMockAnswers(
  () => import('./mocks/bodies'),
  answer => ({
    getAllFacilities: answer(200, 'facilities'),
    getOneFacility: answer(200, 'oneFacility'),
  }),
)
