export { readRequest, type ReceivedRequest } from './api/readRequest'
export type { ServiceRequestLightItem } from './types/serviceRequestLight'
