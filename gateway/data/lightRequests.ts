/*
 * Produces the light requests of one site, all at load time: the app's mocks, owned by the single
 * sign-on user, followed by 2400 generated ones. The generated requests are computed from their
 * index alone, apart from the current time, and spread over all colleagues.
 */
import { HOUR } from '@/config/constants'
import { requests } from '@/modules/ServiceRequestLight/mocks/bodies'
import type { ServiceRequestLightItem } from '@/modules/ServiceRequestLight/types/serviceRequestLight'
import { drawPhoto } from '../shared/photos/drawPhoto.ts'
import { guidOf } from '../shared/guidOf.ts'
import { PEOPLE } from './accounts.ts'
import { COLLEAGUES } from './colleagues.ts'
import { MILL_YARD } from './sites.ts'

/**
 * At one request every 7 hours, starting ten days ago, these reach back about 710 days.
 */
const OLDER_REQUESTS = 2400

export interface GatewayLightRequest extends ServiceRequestLightItem {
  siteId: string
  /** The email address of the user who raised it. */
  owner: string
}

/**
 * Title, category and description. The category may be empty, as in the last entry.
 */
const TOPICS = [
  ['A lamp flickers', 'Hard services', 'It is the second one from the door.'],
  ['Crème brûlée on a chair', 'Cleaning', 'The blue one at the long table.'],
  ['Please empty the paper bins', 'Waste management', 'They have been full since Friday.'],
  ['Towels for the changing room', 'Laundry services', 'About twenty, please.'],
  ['Ants near the window', 'Pest control services', 'They come in through the frame.'],
  ['Leaves block the drain', 'Grounds maintenance', 'The rain no longer runs off.'],
  [
    'A taxi for six guests',
    'Transportation Services',
    'From the north gate to the station, Thursday at 17:00.',
  ],
  ['The screen shows no picture', '', 'We have tried both cables.'],
] as const

/**
 * Building and room; either or both may be empty, so that incomplete places occur as well.
 */
const PLACES = [
  ['East wing', '2.14'],
  ['Gatehouse', ''],
  ['', 'Roof garden'],
  ['West wing', 'Kitchen, first floor'],
  ['', ''],
] as const

/** Creates years of requests, with changing combinations of topic, place and person. */
function createOlderRequest(_: unknown, index: number): GatewayLightRequest {
  // With 44 colleagues, index 100 is person 12 in round 2. That gives topic (12 + 2) % 8 = 6, the
  // taxi, and place 100 % 5 = 0, the east wing.
  const person = index % COLLEAGUES.length
  // Shifts the topics by one each time the list of people starts again. With `index % 8` alone,
  // each of the 44 people would meet just two topics.
  const round = Math.floor(index / COLLEAGUES.length)
  const { firstName, lastName, email } = COLLEAGUES[person]!
  // Everybody comes to every topic, however many people there are.
  const [title, category, description] = TOPICS[(person + round) % TOPICS.length]!
  const [buildingText, roomText] = PLACES[index % PLACES.length]!
  return {
    id: guidOf(`light request ${index}`),
    serviceRequestNumber: `SRL-${265_320_000 - index * 17}`,
    title,
    category,
    createDateTime: new Date(Date.now() - (10 * 24 + index * 7) * HOUR).toISOString(),
    affectedPersonFullName: `${firstName} ${lastName}`,
    phoneNumber: '+442079460000',
    siteName: MILL_YARD.name,
    buildingText,
    roomText,
    description,
    attachments: [],
    siteId: MILL_YARD.id,
    owner: email,
  }
}

/**
 * Drawn right at load, as a data URL; only the first mocked request carries it.
 */
const photo = {
  fileName: 'Carpet.png',
  content: `data:image/png;base64,${drawPhoto('Carpet').toString('base64')}`,
}

/** The newest first. */
export const LIGHT_REQUESTS: GatewayLightRequest[] = [
  ...requests.map((request, index) => ({
    ...request,
    attachments: index === 0 ? [photo] : [],
    siteId: MILL_YARD.id,
    owner: PEOPLE.singleSignOn.email,
  })),
  ...Array.from({ length: OLDER_REQUESTS }, createOlderRequest),
]
