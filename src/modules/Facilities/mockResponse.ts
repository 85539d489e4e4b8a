import { createMockAnswers } from '@/api/mockAnswer'

/** What the facilities' endpoints answer in the mock mode. */
export const mockResponse = createMockAnswers(
  () => import('./mocks/bodies'),
  answer => ({
    getAllFacilities: answer(200, 'facilities'),
    getOneFacility: answer(200, 'oneFacility'),
  }),
)
