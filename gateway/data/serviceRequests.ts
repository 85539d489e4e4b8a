/*
 * Creates the initial service requests of two users from a shared list of stories. A story holds
 * what is independent of the user; `createRequest` adds owner, site, location, times and ids, and
 * `createAnswer` turns the answers into messages. Dates are counted back from the day the module
 * loads, so the requests keep their age however late the gateway is started.
 */
import { HOUR } from '@/config/constants'
import { addDays } from '@/helpers/dateTime'
import type {
  ServiceRequestAttachment,
  ServiceRequestMessage,
} from '@/modules/ServiceRequest/types/serviceRequest'
import { guidOf } from '../shared/guidOf.ts'
import { PEOPLE } from './accounts.ts'
import { findLocations } from './locations.ts'
import { photo } from './pictures.ts'
import { MILL_YARD, RIVERSIDE } from './sites.ts'

export interface GatewayRequest {
  id: string
  /** The email address of the user who raised it. */
  owner: string
  siteId: string
  /**
   * Undefined if the site has no location with the story's place name.
   */
  locationId?: string
  referenceNumber: string
  title: string
  description: string
  /** If undefined, the status depends on the request's age. */
  currentStatus?: string
  /**
   * In milliseconds since the epoch, whereas messages carry ISO strings.
   */
  createdAt: number
  correlationId?: string
  raisedForId?: string
  priority?: string
  isFeedbackSubmitted?: boolean
  images: ServiceRequestAttachment[]
  /** The latest first. Messages with a time in the future are not shown yet. */
  messages: ServiceRequestMessage[]
}

/**
 * The name under which all prepared answers appear.
 */
export const HELPDESK = 'Quorvel service desk'

interface Story {
  title: string
  /**
   * May contain HTML entities, such as the encoded line break and ampersand in the first story.
   */
  description: string
  /**
   * Required here, so none of the prepared requests derives its status from its age.
   */
  status: string
  /**
   * The name of a location, not its id. The first match in the site's list counts: "Floor 2" is
   * the one in the first building that has it. "Café du quai" exists at RIVERSIDE but not at
   * MILL_YARD, where the request has no location.
   */
  place: string
  daysAgo: number
  /**
   * In the order in which they were given; `createRequest` reverses them.
   */
  answers?: string[]
  /**
   * Subjects for `photo`, which also become file names: "Radiator" gives "Radiator.png".
   */
  photos?: string[]
  isRated?: boolean
  priority?: string
}

/**
 * Ordered from the newest to the oldest, so that reference numbers fall with age: SR-20480 for
 * index 0, SR-20417 for index 9.
 */
const STORIES: Story[] = [
  {
    title: 'The radiator by the window stays cold',
    description:
      'It has been cold since Monday, whatever the setting.&#10;Two colleagues have moved &amp; work elsewhere.',
    status: 'In Progress',
    place: 'Room 1108',
    daysAgo: 1,
    priority: 'High',
    photos: ['Radiator', 'Thermostat'],
    answers: [
      'Thank you for telling us. A technician comes by this afternoon.',
      'The valve has to be replaced. The part arrives tomorrow.',
    ],
  },
  {
    title: 'Water under the sink in the tea kitchen',
    description: 'There is a puddle again every morning.',
    status: 'Pending',
    place: 'Floor 2',
    daysAgo: 2,
  },
  {
    title: 'The projector shows no picture',
    description: 'The cable &quot;HDMI 2&quot; seems loose.',
    status: 'On Hold',
    place: '서울',
    daysAgo: 4,
    answers: ['We are waiting for a spare part from the manufacturer.'],
  },
  {
    title: 'Please bring four more chairs',
    description: 'We have guests on Thursday from 9:00 to 12:00.',
    status: 'Completed',
    place: 'Zürich',
    daysAgo: 6,
    answers: ['The chairs are there. Have a good meeting!'],
  },
  {
    title: 'A lamp flickers',
    description: 'It is the second one from the door.',
    status: 'Completed',
    place: 'Room 2203',
    daysAgo: 9,
    isRated: true,
  },
  {
    title: 'The coffee machine wants to be descaled',
    description: 'It says so since this morning.',
    status: 'Cancelled',
    place: 'Café du quai',
    daysAgo: 12,
  },
  {
    title: 'The bicycle pump is broken',
    description: 'Air comes out on the side.',
    status: 'Received',
    place: 'Hangar à vélos',
    daysAgo: 15,
    photos: ['Bicycle pump'],
  },
  {
    title: 'Smell of paint on the ground floor',
    description: 'Can the windows stay open during the night?',
    status: 'In Progress',
    place: 'Ground floor',
    daysAgo: 16,
    priority: 'Normal',
  },
  {
    title: 'The blind is stuck halfway',
    description: 'The sun shines on the screens from 15:00 on.',
    status: 'Completed',
    place: 'Room 3108',
    daysAgo: 21,
  },
  {
    title: 'Ants near the window',
    description: 'They come in through the frame.',
    status: 'Completed',
    place: 'Room 1209',
    daysAgo: 34,
    isRated: true,
  },
]

/**
 * Answers follow at intervals of two hours: a request from 08:12 is answered at 10:12 and 12:12.
 */
const createAnswer =
  (createdAt: number) =>
  (description: string, index: number): ServiceRequestMessage => ({
    description,
    createdBy: HELPDESK,
    isCreatedByUser: false,
    createdOn: new Date(createdAt + (index + 1) * 2 * HOUR).toISOString(),
  })

/**
 * Takes owner and site first, so that the result can be passed to `map`. The owner is part of the
 * id, which keeps a story given to two users apart. The index counts within the mapped list: the
 * chairs are number 3 for the employee, but number 0 for the single sign-on user.
 */
const createRequest =
  (owner: string, siteId: string) =>
  (story: Story, index: number): GatewayRequest => {
    // `setHours` returns the timestamp. Local time runs from 08:12 for index 0 to 17:48 for index
    // 9, which gives each request of a user its own time of day.
    const createdAt = addDays(new Date(), -story.daysAgo).setHours(8 + index, 12 + 4 * index, 0, 0)
    return {
      id: guidOf(`request ${owner} ${story.title}`),
      owner,
      siteId,
      locationId: findLocations(siteId)?.find(({ name }) => name === story.place)?.id,
      referenceNumber: `SR-${20_480 - index * 7}`,
      title: story.title,
      description: story.description,
      currentStatus: story.status,
      createdAt,
      priority: story.priority,
      isFeedbackSubmitted: story.isRated,
      images: (story.photos ?? []).map(subject => ({ id: photo(subject), fileName: `${subject}.png` })),
      messages: (story.answers ?? []).map(createAnswer(createdAt)).toReversed(),
    }
  }

/** One test user has many requests, another one a few, and the others have none. */
export const REQUESTS = [
  ...STORIES.map(createRequest(PEOPLE.employee.email, RIVERSIDE.id)),
  ...STORIES.slice(3, 6).map(createRequest(PEOPLE.singleSignOn.email, MILL_YARD.id)),
]
