import type { CreateServiceRequestArguments } from '../types/serviceRequest'

/** The request as the server takes it. */
export const toCreatePayload = ({
  siteId,
  location,
  referenceNumber,
  title,
  buildingText,
  roomText,
  description,
  raisedForId,
  templateId,
  category,
  images,
  consumerAppUrlTemplate,
}: CreateServiceRequestArguments) => ({
  siteId,
  location,
  locationId: location?.id ?? '',
  referenceNumber,
  title,
  buildingText: buildingText || roomText,
  roomText,
  description,
  raisedForId,
  templateId,
  requestTypeId: category,
  images,
  consumerAppUrlTemplate,
})
