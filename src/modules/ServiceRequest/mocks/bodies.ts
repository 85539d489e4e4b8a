/*
 * Gathers the bodies of the module's mock answers. The exported names are the ones that
 * mockResponse.ts refers to by text, which is why the two larger lists are exported again from
 * here. The bodies refer to one another through shared ids, and mockMode.test.ts counts some of
 * their entries, so a change here can require one there.
 */
import type { AssetInformation } from '../api/serviceRequestGatewayApi'
import type { ServiceRequestDetails } from '../types/serviceRequest'
import { createId } from './createId'

export { locations } from './locations'
export { serviceRequests } from './serviceRequests'

/**
 * The id is written out a second time here and must stay equal to that of `site` below, or the
 * scanned code would lead to a site that `sites` doesn't contain.
 */
export const qrInfo = { site: { id: '8a4b6f0e-7c7a-4d0b-8d53-3d5f0f8f3c03' } }

const site = { id: '8a4b6f0e-7c7a-4d0b-8d53-3d5f0f8f3c03', name: 'Riverside House' }
export const sites = { sites: [site] }

export const templates = { data: [] }
export const requestTypes = {
  serviceRequestTypes: [
    { id: '123', name: 'Repair' },
    { id: '456', name: 'Cleaning' },
  ],
}

/**
 * Takes its site id from `site`; the test compares it with the first entry of `sites`.
 */
export const assetInformation: AssetInformation = {
  contractId: '1d2c9a64-2b1e-4f5e-9c0d-8b1f3f6a2b02',
  siteId: site.id,
  roomName: '2.14',
  buildingName: 'North Wing',
}

/**
 * Sets no description, so a message made of this alone has no text. Spread into a larger object,
 * it supplies the sender and the time.
 */
const fromUser = (createdOn: string) => ({ createdBy: 'Alex Morgan', isCreatedByUser: true, createdOn })
const fromProvider = (createdOn: string, description: string) => ({
  description,
  createdBy: 'Quorvel',
  isCreatedByUser: false,
  createdOn,
})

/**
 * Of the six messages, the first three have no text and the other three do, which gives the three
 * that the test expects. They aren't in order of time: the list begins with 4 February, goes back
 * to 3 February and ends on 4 February again.
 */
const request: ServiceRequestDetails & { status: string } = {
  id: createId(1, 1),
  referenceNumber: 'SR-48213-K4T7B2',
  title: 'The radiator in the meeting room stays cold',
  displayTitle: 'The radiator in the meeting room stays cold',
  status: 'In Progress',
  currentStatus: 'In Progress',
  createdOn: '2026-02-03T08:12:40Z',
  modifiedOn: '0001-01-01T00:00:00',
  description: 'North Wing\nThe radiator below the window stays cold, whatever the setting.',
  building: { name: 'North Wing', level: 1, id: '6e0d5b1a-41c7-4f52-9f5e-0c5d2a7b1001' },
  floor: { name: 'Second floor', level: 2, id: '6e0d5b1a-41c7-4f52-9f5e-0c5d2a7b1002' },
  wing: { name: 'Garden side', level: 3, id: '6e0d5b1a-41c7-4f52-9f5e-0c5d2a7b1003' },
  room: { name: '214', level: 4, id: '6e0d5b1a-41c7-4f52-9f5e-0c5d2a7b1004' },
  property: { id: '6e0d5b1a-41c7-4f52-9f5e-0c5d2a7b1005', name: 'Riverside' },
  site,
  messages: [
    fromUser('2026-02-04T10:30:00Z'),
    fromUser('2026-02-04T09:45:00Z'),
    fromUser('2026-02-03T16:20:00Z'),
    {
      description: 'Here are two photos of the valve.',
      ...fromUser('2026-02-03T08:20:10Z'),
      attachments: [
        { id: 'sample', fileName: 'valve.jpg' },
        { id: 'sample', fileName: 'radiator.jpg' },
      ],
    },
    fromProvider('2026-02-03T09:02:31Z', 'Thank you. A technician will have a look this afternoon.'),
    fromProvider('2026-02-04T08:15:00Z', 'The valve has to be replaced; the part arrives tomorrow.'),
  ],
  images: [
    { id: 'sample', fileName: 'meeting-room.jpg' },
    { id: 'sample', fileName: 'thermostat.png' },
  ],
}
export const serviceRequest = { serviceRequest: request }
