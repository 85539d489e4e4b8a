/*
 * Turns what the server sends into complete facilities, so that screens can read texts and lists
 * without checks. A list passes through `readItems` first; then each facility is filled up from
 * the empty records, and its link and weekdays are tidied.
 */
import { fillAll, fillMissing, type Received, type ReceivedItem } from '@/helpers/fillMissing'
import { readItems } from '@/helpers/readItems'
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

/** Without a scheme, "www.host.example/menu" would count as a path of this client. */
const addScheme = (url: string) => (/^$|^\/|^(https?|mailto|tel):/i.test(url) ? url : `https://${url}`)

export function readFacility(received: Received<FacilityDataItem>): FacilityDataItem {
  const facility = fillMissing(received, EMPTY_FACILITY)
  // The empty facility has no entry to take defaults from, so the entries get their own: one with
  // just `openTime` "08:00" gains an empty `closeTime`.
  const openingHours = fillAll(facility.openingHours, EMPTY_HOURS)
  return {
    ...facility,
    externalUrl: facility.externalUrl && addScheme(facility.externalUrl.trim()),
    openingHours: openingHours.map(hours => ({ ...hours, day: hours.day.filter(Boolean) })),
  }
}

export interface FacilitiesAnswer {
  facilities?: (ReceivedItem<FacilityDataItem> | null)[] | null
}

export const readFacilities = (answer: FacilitiesAnswer | null) =>
  readItems(answer?.facilities).map(readFacility)
