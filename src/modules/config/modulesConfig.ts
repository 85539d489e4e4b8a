import { SERVICE } from './services'

/** The exports of a module's `config.ts`, the only part of a module that is loaded at start. */
export interface ModuleConfig {
  /** The module's folder name; also its text namespace. */
  moduleId: string
  modulePath?: string
  pagePaths: Record<string, string | string[]>
  /** Returns false to keep the module from being registered. */
  initialize?: () => boolean
  /** Only for modules with a slice of the store; see `src/store/moduleSlices.ts`. */
  cacheVersion?: string
  logoutSurvivingDataStructure?: SurvivingData
}

export interface SurvivingData {
  [member: string]: true | SurvivingData
}

const table = {
  AccommodationRequest: { serviceType: SERVICE.ACCOMMODATION_REQUEST },
  Accomodation: { serviceType: SERVICE.STAY },
  Audits: { serviceType: SERVICE.AUDITS },
  Contacts: { serviceType: SERVICE.CONTACT },
  Content: { serviceType: SERVICE.CONTENT },
  ContentPage: { serviceType: SERVICE.CONTENT_PAGE },
  Events: { serviceType: SERVICE.EVENT },
  Facilities: { serviceType: SERVICE.FACILITY },
  Faq: { serviceType: SERVICE.FAQ },
  Feedback: { serviceType: SERVICE.FEEDBACK },
  Fitbit: { serviceType: SERVICE.FITBIT },
  JourneyPlanner: { serviceType: SERVICE.JOURNEY_PLANNER },
  Menu: { serviceType: SERVICE.FOOD_MENU },
  Menus: { serviceType: SERVICE.FOOD_MENUS },
  MyBus: { serviceType: SERVICE.MY_BUS },
  Occupancy: { serviceType: SERVICE.OCCUPANCY },
  Order: { serviceType: SERVICE.FOOD_ORDER },
  Orders: { serviceType: SERVICE.FOOD_ORDERS },
  Review: { serviceType: SERVICE.REVIEW },
  ServiceRequest: { serviceType: SERVICE.SERVICE_REQUEST },
  ServiceRequestLight: { serviceType: SERVICE.SERVICE_REQUEST_LIGHT },
  ServiceRequestLightHelpdesk: { serviceType: SERVICE.SERVICE_REQUEST_LIGHT_HELPDESK },
  Shop: { serviceType: SERVICE.FOOD_MENUS },
  Sites: { serviceType: SERVICE.SITE },
  Stamps: { serviceType: SERVICE.STAMP },
  Suppliers: { serviceType: SERVICE.SUPPLIER },
  Surveys: { serviceType: SERVICE.SURVEY },
} as const

export type ModuleId = keyof typeof table

/** The service type of each module folder. */
export const modulesConfig: typeof table & Partial<Record<string, { serviceType: string }>> = table

/** Services that Core provides on every site, even if the server doesn't list them. */
export const coreServices: string[] = [SERVICE.SITE, SERVICE.LEGAL, SERVICE.MY_ACCOUNT]

/** First path segments of the pages that open before the site's services have loaded. */
export const coreRoutes = ['home', 'sites', 'account', 'legal']

export const servicesHiddenInNav: string[] = [SERVICE.MY_ACCOUNT]
