/*
 * Supplies the sample bodies that the table in mockResponse.ts refers to by export name, so an
 * export and its name there must change together. They are built when the module loads, and some
 * depend on others: the theme takes its id from the user context, and both notification answers
 * use one list. The acknowledgements are the exception to fixed data, since acknowledgeAll
 * replaces them.
 */
import type { GeographiesAnswer } from '../api/geolocations/geolocationsApi'
import { legalDocTypeNamesToCodeMap } from '../config'
import type { AvailableService } from '../types/coreState'
import type { LegalAcknowledgement, LegalDocument } from '../types/legalDocuments'
import type { NotificationItem } from '../types/notifications'
import type { UserContext } from '../types/userContext'

/**
 * Encodes one part of the token and drops the padding, which a JWT does not have. btoa throws on
 * characters above U+00FF, so the values must stay within that range.
 */
const encode = (value: unknown) => btoa(JSON.stringify(value)).replaceAll('=', '')
/**
 * Header, claims and, where a signature would be, an empty object that encodes to "e30". The exp
 * claim counts in seconds and falls at the start of the year 2100, so the token does not expire
 * during use.
 */
const accessToken = [{ alg: 'none' }, { sub: 'alex.morgan@example.com', exp: 4102444800 }, {}]
  .map(encode)
  .join('.')

export const nothing = {}
export const vendorToken = { token: 'mock-vendor-token' }

export const tokens = {
  access_token: accessToken,
  token_type: 'bearer',
  expires_in: 3599,
  refresh_token: 'mock-refresh-token',
}
/**
 * The same access token as for a user, hence the same sub; only the stated lifetime is shorter.
 */
export const guestTokens = { ...tokens, expires_in: 1799 }

export const identityContext = {
  client: 'local',
  type: 'SAML',
  tokenUrlV2: 'https://identity.example/sign-on?client=local',
}

/**
 * The preferred language repeats the id and code that languages.ts has for en-US, so the two
 * places must agree.
 */
export const userContext: UserContext = {
  contactId: '5f0a3a52-50c5-4a4c-9a3e-0f7b8f4a1c01',
  firstName: 'Alex',
  lastName: 'Morgan',
  email: 'alex.morgan@example.com',
  mobile: '+33 1 23 45 67 89',
  qrCode: null,
  dayOfBirth: '1988-04-12',
  contract: { id: '1d2c9a64-2b1e-4f5e-9c0d-8b1f3f6a2b02', code: 'NW-01', name: 'Northwind Campus' },
  site: {
    id: '8a4b6f0e-7c7a-4d0b-8d53-3d5f0f8f3c03',
    code: 'RIV',
    name: 'Riverside House',
    isActive: true,
    currency: { currencyName: 'Euro', currencySymbol: '€', isoCode: 'EUR', exchangeRate: 1, precision: 2 },
  },
  preferredLanguage: {
    id: '4bba9048-623f-4d2f-aa81-64da7fac16a4',
    name: 'English',
    displayName: 'English (United States)',
    languageCode: 'en-US',
  },
  completedAppSetup: true,
  allowContent: '224960000',
  allowOffers: '224960000',
  theme: {
    id: 'b7d3b8a4-1fd1-4f07-8b0e-54c1f5f60d04',
    name: 'Riverside',
    lastModifiedOn: '2026-01-12T09:00:00Z',
  },
  preferredLocation: null,
}

/**
 * The index gives both the position and the id: the service "Content" with index 2 becomes
 * "service-2", to which the first notification refers. Renumbering the services would break that
 * link. The name is what moduleApi searches by, while the label goes into the navigation.
 */
const service = (name: string, label: string, orderIndex: number): AvailableService => ({
  id: `service-${orderIndex}`,
  name,
  setupOptions: [],
  navigation: { isEnabled: true, orderIndex, name: label, imageId: null },
})

export const availableServices = {
  availableServices: [
    service('ServiceRequests', 'Requests', 1),
    service('Content', 'News', 2),
    service('Event', 'Events', 3),
    service('Contact', 'Contacts', 4),
  ],
}

export const theme = {
  id: userContext.theme?.id,
  name: 'Riverside',
  settings: [
    { key: 'mainColor', value: '#1F5C7A' },
    { key: 'secondaryColorA', value: '#2E8B6F' },
    { key: 'secondaryColorB', value: '#F3A728' },
  ],
}

/** A green square. */
const content =
  'iVBORw0KGgoAAAANSUhEUgAAACAAAAAgAQMAAABJtOi3AAAAA1BMVEUui2+Q02t5AAAADElEQVR42mNgGNwAAACgAAGO+7G0AAAAAElFTkSuQmCC'
/**
 * atob yields one character per byte, so the length is the size of the decoded image.
 */
export const images = [
  { id: 'sample', fileSize: String(atob(content).length), mimeType: 'image/png', content },
]

export const geographies: GeographiesAnswer = {
  geolocationCode: 'FR',
  geolocations: [
    { name: 'Belgium', code: 'BE', regionCode: 'EU' },
    { name: 'Europe', code: 'EU', regionCode: 'EU' },
    { name: 'France', code: 'FR', regionCode: 'EU' },
    { name: 'United Kingdom', code: 'UK', regionCode: 'EU' },
  ],
}

/**
 * The type must be a key of the map in the config, which supplies its code. It also forms the id:
 * "privacy_policy" gives "document-privacy_policy", the id that the sample legalDocument carries.
 */
const legalDocumentOf = (type: keyof typeof legalDocTypeNamesToCodeMap): LegalDocument => ({
  id: `document-${type}`,
  type: { name: type, value: legalDocTypeNamesToCodeMap[type] },
  version: 'V1.0',
  publishedDate: '2026-01-15T00:00:00Z',
  geolocationCode: 'FR',
})

export const legalDocuments = {
  documents: [
    legalDocumentOf('terms_of_use'),
    legalDocumentOf('privacy_policy'),
    legalDocumentOf('terms_of_sales'),
  ],
}

/** Acknowledgements are kept until a reload; otherwise the page that asks for them would never go away. */
export let acknowledgements: { acknowledgements: LegalAcknowledgement[] } = { acknowledgements: [] }
/**
 * Acknowledges all the sample documents at once, whichever one was meant. It assigns a new object,
 * so the export has to be read again afterwards; a reference taken earlier still shows the old
 * list.
 */
export function acknowledgeAll() {
  const acknowledgedOn = new Date().toISOString()
  const acknowledge = ({ id, type }: LegalDocument) => ({ documentId: id, type, acknowledgedOn })
  acknowledgements = { acknowledgements: legalDocuments.documents.map(acknowledge) }
  return nothing
}
export const legalDocument = {
  id: 'document-privacy_policy',
  mimetype: 'text/plain',
  data: btoa('<h2>Sample document</h2><p>These terms are an example.</p>'),
}

/**
 * The date is taken when the module loads, so it stays the same until a reload.
 */
const notification = (
  item: Pick<NotificationItem, 'id' | 'title' | 'message' | 'serviceId' | 'contentId'>,
) => ({
  notificationDate: new Date().toISOString(),
  acknowledged: false,
  ...item,
})

/**
 * One item points to a service and its content and the other to neither, so both shapes occur.
 */
export const notificationsList: NotificationItem[] = [
  notification({
    id: 'notification-1',
    title: 'The rooftop garden is open',
    message: 'Come and see it this week.',
    serviceId: 'service-2',
    contentId: 'news-1',
  }),
  notification({
    id: 'notification-2',
    title: 'Lift maintenance',
    message: 'Lift B is out of service tomorrow morning.',
  }),
]

/**
 * A single page with the whole list. The unread count equals the length because notification()
 * creates each item as not acknowledged.
 */
export const notifications = {
  data: notificationsList,
  pageIndex: 0,
  pageSize: 10,
  total: notificationsList.length,
  unreadNotificationCount: notificationsList.length,
}
