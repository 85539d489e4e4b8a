/*
 * Holds the facilities of two sites, keyed by site id, and offers a lookup by site and one by
 * facility. The entries come from the app's mocks, with their images replaced, and from
 * `facility`, which passes its data through the app's own `readFacility`.
 */
import { readFacility } from '@/modules/Facilities/api/readFacilities'
import { facilities } from '@/modules/Facilities/mocks/bodies'
import { guidOf } from '../shared/guidOf.ts'
import { drawing, photo } from './pictures.ts'
import { MILL_YARD, RIVERSIDE } from './sites.ts'

const WORKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday']

/**
 * The id depends on the title alone, so titles must be unique across sites. The default image is
 * evaluated only if none is passed: "Gift Shop" passes a drawing and registers no photo here.
 */
const facility = (title: string, type: string, description: string, image = photo(title)) =>
  readFacility({
    id: guidOf(`facility ${title}`),
    title,
    description,
    facilityType: { id: guidOf(type), name: type },
    images: [image],
    openingHours: [{ name: '', day: WORKDAYS, openTime: '09:00', closeTime: '17:00', isOpenAllDay: false }],
  })

const FACILITIES = {
  [RIVERSIDE.id]: [
    ...facilities.facilities.map(place => ({ ...place, images: [photo(place.title)] })),
    facility(
      'Catering for Meetings',
      'Conference Catering',
      'From coffee for three to dinner for a hundred.',
    ),
    facility(
      'Gift Shop',
      'Non-food - Retail',
      'Small things made in the neighbourhood.',
      drawing('Gift Shop'),
    ),
    facility(
      'Bicycle Workshop and Charging Station behind the Boathouse, Building C',
      'Mobility',
      'Tools, a pump and power for your bicycle.',
    ),
  ],
  [MILL_YARD.id]: [
    facility('Yard Canteen', 'Food - Non-retail', 'Two warm dishes a day, and the salad bar.'),
    facility('Weaver Coffee', 'Food - Retail', 'Coffee to take along, from the old weaving shed.'),
  ],
}

/**
 * A site without an entry has an empty list, not undefined.
 */
export const findFacilities = (siteId: string) => FACILITIES[siteId] ?? []

/**
 * Searches all sites, since callers know just the facility's id; an unknown id gives undefined.
 */
export const findFacility = (id: string) =>
  Object.values(FACILITIES)
    .flat()
    .find(facility => facility.id === id)
