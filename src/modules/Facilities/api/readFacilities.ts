import { fillMissing, type Received } from '@/helpers/fillMissing'
import type { FacilityDataItem, OpeningHoursEntry } from './api.types'

const EMPTY_FACILITY: FacilityDataItem = {
  id: '',
  title: '',
  name: '',
  description: '',
  email: '',
  phone: '',
  sequence: 0,
  images: [],
  openingHours: [],
  menuNote: '',
}
const EMPTY_HOURS: OpeningHoursEntry = { name: '', day: [], openTime: '', closeTime: '', isOpenAllDay: false }

export function readFacility(received: Received<FacilityDataItem>): FacilityDataItem {
  const facility = fillMissing(received, EMPTY_FACILITY)
  return { ...facility, openingHours: facility.openingHours.map(entry => fillMissing(entry, EMPTY_HOURS)) }
}

export interface FacilitiesAnswer {
  facilities?: Received<FacilityDataItem>[] | null
}

/** What a list answer holds; one without an id could not be opened, and equal ids stand for one facility. */
export function readFacilities(answer: FacilitiesAnswer | null) {
  const facilities = (answer?.facilities ?? []).map(readFacility).filter(({ id }) => id)
  return [...new Map(facilities.map(facility => [facility.id, facility])).values()]
}
