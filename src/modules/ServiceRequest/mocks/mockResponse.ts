import { createMockAnswers } from '@/api/mockAnswer'
import { USE_MOCK_DATA } from '@/config/settings'

const answer = createMockAnswers(() => import('./bodies'))

const createAnswers = () => ({
  getAllServiceRequests: answer(200, 'serviceRequests'),
  getOneServiceRequest: answer(200, 'serviceRequest'),
  checkQrInfo: answer(200, 'qrInfo'),
  searchLocations: answer(200, 'locations'),
  getServiceRequestsSites: answer(200, 'sites'),
  getTemplates: answer(200, 'templates'),
  getServiceRequestTypes: answer(200, 'requestTypes'),
  getAssetInformation: answer(200, 'assetInformation'),
})

/** What the service requests' endpoints answer in the mock mode; other builds have none of it. */
export const mockResponse = USE_MOCK_DATA ? createAnswers() : ({} as ReturnType<typeof createAnswers>)
