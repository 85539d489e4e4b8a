/*
 * Pairs each mocked endpoint with a status and the name of an export in bodies.ts. The bodies come
 * through a dynamic import, so importing this module doesn't load them.
 */
import { createMockAnswers } from '@/api/mockAnswer'

export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({
    getAllServiceRequests: answer(200, 'serviceRequests'),
    getOneServiceRequest: answer(200, 'serviceRequest'),
    checkQrInfo: answer(200, 'qrInfo'),
    searchLocations: answer(200, 'locations'),
    getServiceRequestsSites: answer(200, 'sites'),
    getTemplates: answer(200, 'templates'),
    getServiceRequestTypes: answer(200, 'requestTypes'),
    getAssetInformation: answer(200, 'assetInformation'),
  }),
)
