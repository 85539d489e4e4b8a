/*
 * Turns a received request into a complete item, taking what is missing from an empty one.
 */
import { fillMissing, type ReceivedItem } from '@/helpers/fillMissing'
import type { ServiceRequestLightItem } from '../types/serviceRequestLight'

export type ReceivedRequest = ReceivedItem<ServiceRequestLightItem>

/**
 * Typed as a whole item, so a new required field won't compile until it has a default here.
 */
const noRequest: ServiceRequestLightItem = {
  id: '',
  serviceRequestNumber: '',
  title: '',
  category: '',
  createDateTime: '',
  affectedPersonFullName: '',
  phoneNumber: '',
  siteName: '',
  buildingText: '',
  roomText: '',
  description: '',
  attachments: [],
}

export const readRequest = (received: ReceivedRequest) => fillMissing(received, noRequest)
