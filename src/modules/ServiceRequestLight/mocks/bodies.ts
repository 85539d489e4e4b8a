/*
 * Provides sample requests for the mocked answers. A factory fills in the defaults and the three
 * requests state what differs, so a new field of the type needs just one default here.
 */
import { addDays } from '@/helpers/dateTime'
import type { ServiceRequestLightItem } from '../types/serviceRequestLight'

/**
 * Number and id follow from the first argument: 1 gives an id ending in 000000000001 and
 * SRL-265324655, which is 265324786 less 131. Dates count back from today, so the samples don't
 * age. The details are spread last and therefore win over the defaults.
 */
const createRequest = (
  number: number,
  daysAgo: number,
  details: Partial<ServiceRequestLightItem>,
): ServiceRequestLightItem => ({
  id: `7d1f0a52-94c6-4b1e-8f37-${String(number).padStart(12, '0')}`,
  serviceRequestNumber: `SRL-${265_324_786 - number * 131}`,
  title: '',
  category: '',
  createDateTime: addDays(new Date(), -daysAgo).toISOString(),
  affectedPersonFullName: 'Oscar Reid',
  phoneNumber: '+442079460958',
  siteName: 'Mill Yard',
  buildingText: '',
  roomText: '',
  description: '',
  attachments: [],
  ...details,
})

export const requests = [
  createRequest(1, 1, {
    title: 'Coffee on the carpet',
    category: 'Cleaning',
    buildingText: 'East wing',
    roomText: '2.14',
    description: 'About as large as a hand, beside the window.\nThe room is free from 15:00 on.',
  }),
  createRequest(2, 3, {
    title: 'Plants for the reception',
    category: 'Soft services',
    buildingText: 'Gatehouse',
    description: 'The old ones have had their day.',
  }),
  createRequest(3, 8, {
    title: 'The door to the yard no longer closes',
    category: 'Hard services',
    affectedPersonFullName: 'Priya Shah',
    buildingText: 'East wing',
    roomText: 'Ground floor',
    description: 'It stays open a finger’s breadth, and it is cold at the desks nearby.',
  }),
]
/**
 * The first of the list, so both mocked answers agree about it.
 */
export const request = requests[0]
export const created = {}
