import { readFacility } from '@/modules/Facilities/api/readFacilities'
import { facilities } from '@/modules/Facilities/mocks/bodies'
import { guidOf } from '../shared/guidOf.ts'
import { letterIcon, photo } from './pictures.ts'
import { MILL_YARD, RIVERSIDE } from './sites.ts'

const WORKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday']

const facility = (title: string, type: string, images: string[] = []) =>
  readFacility({
    id: guidOf(`facility ${title}`),
    title,
    facilityType: { id: guidOf(type), name: type },
    images,
    openingHours: [{ name: '', day: WORKDAYS, openTime: '09:00', closeTime: '17:00', isOpenAllDay: false }],
  })

const FACILITIES = {
  [RIVERSIDE.id]: [
    ...facilities.facilities.map(place => ({ ...place, images: place.images.map(() => photo(place.title)) })),
    facility('Catering for Meetings', 'Conference Catering'),
    facility('Gift Shop', 'Non-food - Retail', [letterIcon('G')]),
    facility('Bicycle Workshop and Charging Station behind the Boathouse, Building C', 'Mobility'),
  ],
  [MILL_YARD.id]: [
    facility('Yard Canteen', 'Food - Non-retail', [photo('Yard Canteen')]),
    facility('Weaver Coffee', 'Food - Retail', [photo('Weaver Coffee')]),
  ],
}

export const findFacilities = (siteId: string) => FACILITIES[siteId] ?? []

export const findFacility = (id: string) =>
  Object.values(FACILITIES)
    .flat()
    .find(facility => facility.id === id)
