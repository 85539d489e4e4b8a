/*
 * Lists the services of each site together with the settings they carry. `findServices` looks up a
 * site by id and returns the list kept for it, or builds one from the common services. Each list
 * passes through `inOrder`, which adds ids and positions, so the order of the entries in the code
 * is the order of the navigation. The kept lists are built once, when the module loads, and
 * callers share those objects.
 */
import { guide, wellbeing } from '@/modules/ContentPage/mocks/pages'
import type { AvailableService } from '@/modules/Core/types/coreState'
import { letterIcon } from './pictures.ts'
import { findSite, HARBOUR_COURT, MILL_YARD, OBSERVATORY, RIVERSIDE } from './sites.ts'

/** An array gives several options with the same name. */
type Options = Record<string, string | string[]>

/**
 * Wrapping the value and flattening it lets a string and an array take the same path: `{ a: 'x',
 * b: ['y', 'z'] }` gives three options, a with x, b with y and b with z. An empty array gives no
 * option.
 */
const toSetupOptions = (options: Options) =>
  Object.entries(options).flatMap(([name, values]) =>
    [values].flat().map(value => ({
      name,
      code: name,
      value,
      isServiceType: false,
      isServicePointer: false,
    })),
  )

/**
 * Has no id or position yet, because these depend on the list in which the entry ends up.
 */
const service = (name: string, label: string, options: Options = {}) => ({
  name,
  setupOptions: toSetupOptions(options),
  navigation: { isEnabled: true, name: label },
})

type Service = ReturnType<typeof service>

/** Gives each service its id and its place in the navigation, in the order of the list. */
const inOrder = (siteCode: string, services: Service[]): AvailableService[] =>
  services.map((entry, index) => ({
    ...entry,
    id: `${siteCode}-${index + 1}`,
    navigation: { imageId: null, imageName: null, ...entry.navigation, orderIndex: index + 1 },
  }))

/** The root page of a tree; its name is also that of the menu entry. */
const contentPage = ({ id, name }: { id: string; name: string }) => ({
  ...service('ContentPage', name),
  contentPageId: id,
  navigation: { isEnabled: true, name, imageId: letterIcon(name.charAt(0)), imageName: `${name}.svg` },
})

/**
 * Can stand in several lists because `inOrder` copies the entry and its navigation; only the
 * `setupOptions` array stays shared between the copies.
 */
const account = service('MyAccount', 'Account')

/**
 * `{$0}`, `{$1}` and `{$2}` stay in the address literally, as a template only fills in `$`
 * followed by a brace. 'Restaurant / Café' becomes 'Restaurant%20/%20Caf%C3%A9'. `encodeURI`
 * leaves `&` and `#` as they are, so a zone must not contain them.
 */
const standingSurvey = (zone: string, host = 'surveys.example.com') =>
  `https://${host}/answer?campaign={$0}&site={$1}&Zones=${encodeURI(zone)}&Location=indoors&to={$2}`

/** The services of sites without a list of their own. */
const BASIC = [
  service('ServiceRequests', 'Requests'),
  service('Content', 'News'),
  service('Contact', 'Contacts'),
  account,
]

/**
 * The keys are site ids, but service ids come from the site code: the first Riverside entry
 * becomes 'LYO-RIV-1' with order index 1. Inserting an entry changes the ids of those after it.
 */
const SERVICES: Record<string, AvailableService[]> = {
  [RIVERSIDE.id]: inOrder(RIVERSIDE.code, [
    service('ServiceRequests', 'Requests', { canScanLocationQr: 'true', locationSearchResultLimit: '50' }),
    service('Food.Menu', 'Menu'),
    service('Food.Menus', 'Restaurants', { module: 'Menus' }),
    service('Facilities', 'Facilities'),
    service('Event', 'Events'),
    service('Content', 'News', { displayContentCategories: 'true' }),
    contentPage(wellbeing),
    service('Contact', 'Contacts'),
    service('JourneyPlanner', 'Buses'),
    service('MyBus.QrCode', 'Bus pass'),
    service('Survey', 'Surveys'),
    service('Feedback', 'Feedback', { categories: 'Cafeteria; Reception; Meeting rooms;' }),
    service('Audits', 'Audits'),
    account,
  ]),
  [OBSERVATORY.id]: inOrder(OBSERVATORY.code, [
    service('ServiceRequests', 'Requests', { disableManualLocation: 'true', hidePhoneNumber: 'true' }),
    service('AccommodationRequest', 'Accommodation', { enableGuestRequest: 'true' }),
    service('Stay', 'Stays'),
    service('Content', 'News'),
    service('Event', 'Events'),
    service('Contact', 'Contacts'),
    account,
  ]),
  [MILL_YARD.id]: inOrder(MILL_YARD.code, [
    service('ServiceRequestsLight', 'Requests', {
      enableCategories: 'true',
      enableAffectedPerson: 'true',
      serviceHelpdeskEmail: 'helpdesk@example.com',
      siteLanguageIsoCode: 'en',
    }),
    service('ServiceRequestsLightHelpdesk', 'Helpdesk'),
    service('Food.Menu', 'Menu'),
    service('Event', 'Events'),
    service('Content', 'News'),
    contentPage(guide),
    service('Contact', 'Contacts'),
    service('Feedback', 'Feedback', {
      InmomentCampaignId: 'mill-2026',
      InmomentSurveyReceiverEmail: 'team@example.com',
      InmomentSurvey: [
        standingSurvey('Restaurant / Café'),
        standingSurvey('Desk / workstation area'),
        standingSurvey('Roof garden', 'forms.example.org'),
      ],
    }),
    service('MyAccount', 'Account', { hidePhoneNumber: 'true' }),
  ]),
  [HARBOUR_COURT.id]: inOrder(HARBOUR_COURT.code, [
    service('AccommodationRequest', 'Accommodation'),
    service('Stay', 'Stays', { stayFeedbackSurveyUrl: 'https://surveys.example.com/stay' }),
    ...BASIC,
  ]),
}

/**
 * Gives undefined for an unknown site. A site without its own list, such as 'OLD-MIL', gets ids
 * from 'OLD-MIL-1' to 'OLD-MIL-4', in objects made anew on each call.
 */
export function findServices(siteId: string) {
  const site = findSite(siteId)
  return site && (SERVICES[siteId] ?? inOrder(site.code, BASIC))
}
