/*
 * Checks which services get a menu entry, where an entry leads and when it counts as the current
 * page. Names are looked up in the tables of the config, so a path changed there also has to
 * change here.
 */
import { expect, test } from 'vitest'
import type { AvailableService } from '@/modules/Core/types/coreState'
import { decodeBase64 } from './base64'
import {
  getServiceNavLink,
  getServicesWithNav,
  isServiceActive,
  type NavigationService,
} from './serviceNavigation'

/**
 * The options become the list of name and value pairs that `getSetupOption` reads.
 */
const service = (
  name: string,
  navigationName = name,
  options: Record<string, string> = {},
): NavigationService => ({
  name,
  navigation: { isEnabled: true, orderIndex: 1, name: navigationName },
  setupOptions: Object.entries(options).map(([name, value]) => ({ name, value })),
})

test('lists the known, enabled services in the order of the site', () => {
  const at = (orderIndex: number, each: NavigationService, isEnabled = true) => ({
    ...each,
    navigation: { ...each.navigation, orderIndex, isEnabled },
  })
  // Content and Contact tie at 2 and keep this order, as `toSorted` is stable. With index 0, a
  // service that slipped through would come first. A plain lookup finds "constructor" on ordinary
  // objects, hence `Object.hasOwn`.
  const services: AvailableService[] = [
    at(3, service('Event')),
    at(2, service('Content')),
    at(2, service('Contact', 'Contact', { navItemHidden: 'false' })),
    at(0, service('Survey'), false),
    at(0, service('MyAccount')),
    at(0, service('Retail')),
    at(0, service('constructor')),
    at(0, service('Feedback', 'Feedback', { NavItemHidden: 'true' })),
    { name: 'Stay' },
  ]
  expect(getServicesWithNav(services).map(({ name }) => name)).toEqual(['Content', 'Contact', 'Event'])
  expect(getServicesWithNav()).toEqual([])
})

test('a link brings names, codes and addresses of any alphabet whole', () => {
  const address = 'https://vendor.example/grüße?a=1&b=2'
  // `externalUrl` is set as well, to show that the embedded address wins.
  const link = getServiceNavLink(
    service('ExternalWebsite', 'Food & Drink #1', {
      emmbededURL: address,
      embeddedVendorCode: 'a+b&c',
      externalUrl: 'https://x.example',
    }),
  )
  // The link is a path, so `URL` needs a base. `searchParams` undoes only the URI encoding, which
  // leaves Base64 in `url`. An unencoded "&" or "#" would have cut the title short.
  const { pathname, searchParams } = new URL(link, 'https://app.example')
  expect(pathname).toBe('/externalContent')
  expect(decodeBase64(searchParams.get('url')!)).toBe(address)
  expect(searchParams.get('title')).toBe('Food & Drink #1')
  expect(searchParams.get('code')).toBe('a+b&c')
})

// Encoding keeps "Food/Drink?" a single segment, and its question mark starts no query.
test.each([
  [service('Event'), '/events'],
  [service('ContentPage', 'Food/Drink?'), '/content_page/Food%2FDrink%3F'],
  [service('ExternalWebsite', 'Wiki', { externalUrl: 'https://wiki.example/a' }), 'https://wiki.example/a'],
])('leads to the page of the service', (entry, link) => {
  expect(getServiceNavLink(entry)).toBe(link)
})

const embedded = service('ExternalWebsite', 'Wiki', { emmbededURL: 'https://wiki.example' })

// For content pages, the first segment after the path is decoded and compared whole: "Food" isn't
// active on "Food & Drink", while "menu-id7" below a page changes nothing. Without that segment, a
// content page entry is active. On the embedded page the `url` parameter decides, so an entry
// without an embedded address can't match.
test.each([
  [service('Event'), '/events/1/details', true],
  [service('Content'), '/content_page/Gym', false],
  [service('ServiceRequestsLight'), '/light_service_request_helpdesk/1', false],
  [service('ServiceRequestsLightHelpdesk'), '/light_service_request_helpdesk/1', true],
  [service('Food.Order'), '/order/history', false],
  [service('Food.Orders'), '/order/history', true],
  [service('ContentPage', 'Food & Drink'), '/content_page/Food%20%26%20Drink', true],
  [service('ContentPage', 'Food & Drink'), '/content_page/Food%20&%20Drink/menu-id7', true],
  [service('ContentPage', 'Food'), '/content_page/Food%20%26%20Drink', false],
  [service('ContentPage', 'Food'), '/content_page', true],
  [embedded, getServiceNavLink(embedded), true],
  [
    service('ExternalWebsite', 'Other', { emmbededURL: 'https://other.example' }),
    getServiceNavLink(embedded),
    false,
  ],
  [service('ExternalWebsite', 'Plain'), getServiceNavLink(embedded), false],
])('marks the entry of the page on screen', (entry, address, isActive) => {
  expect(isServiceActive(entry, new URL(address, 'https://app.example'))).toBe(isActive)
})
