/*
 * Maps each service to its path, its default module, its menu label and its icon. The other
 * lookups in this folder build on this table: findModule goes from a path's first segment to a
 * service and its module, getModulePath from a module to its service's path, and getPathAbove from
 * a page to the service's list. For "/surveys/12" these give the module Surveys and the list
 * "/surveys". The table is built once, when it is first imported, so the choice that
 * getAppSpecificData makes for FOOD_MENUS is also made at that time.
 */
import type { ComponentType, ReactElement } from 'react'
import { BusTimetableIcon } from '@/assets/icons/legacy/BusTimetableIcon'
import { EditingListULIcon } from '@/assets/icons/legacy/EditingListULIcon'
import { FaqIcon } from '@/assets/icons/legacy/FaqIcon'
import { FitbitIcon } from '@/assets/icons/legacy/FitbitIcon'
import { FreeCoffeeIcon } from '@/assets/icons/legacy/FreeCoffeeIcon'
import { Occupancy24Icon } from '@/assets/icons/legacy/Occupancy24Icon'
import { ReviewIcon } from '@/assets/icons/legacy/ReviewIcon'
import { ToolIcon } from '@/assets/icons/legacy/ToolIcon'
import { UserIdentificationIcon } from '@/assets/icons/legacy/UserIdentificationIcon'
import { AccommodationRequestIcon } from '@/assets/icons/line/AccommodationRequestIcon'
import { ContentIcon } from '@/assets/icons/line/ContentIcon'
import { ContentPageIcon } from '@/assets/icons/line/ContentPageIcon'
import { Event24Icon } from '@/assets/icons/line/Event24Icon'
import { FacilitiesIcon } from '@/assets/icons/line/FacilitiesIcon'
import { Feedback24Icon } from '@/assets/icons/line/Feedback24Icon'
import { Location24Icon } from '@/assets/icons/line/Location24Icon'
import { Phone24Icon } from '@/assets/icons/line/Phone24Icon'
import { Receipt24Icon } from '@/assets/icons/line/Receipt24Icon'
import { Restaurant24Icon } from '@/assets/icons/line/Restaurant24Icon'
import { ServiceRequestIcon } from '@/assets/icons/line/ServiceRequestIcon'
import { StaysIcon } from '@/assets/icons/line/StaysIcon'
import { Store24Icon } from '@/assets/icons/line/Store24Icon'
import { SuppliersIcon } from '@/assets/icons/line/SuppliersIcon'
import { SurveyIcon } from '@/assets/icons/line/SurveyIcon'
import { User24Icon } from '@/assets/icons/line/User24Icon'
import { getAppSpecificData } from '@/helpers/misc/brand'
import { toTable } from '@/helpers/toTable'
import { SERVICE, type ServiceName } from './services'

/**
 * The path needs its leading slash, because findModule and getPathAbove compare it as a whole with
 * "/" plus the first segment. An entry with two segments, such as "/order/history", is therefore
 * never found by them: a page below it has the root "/order" and is served as FOOD_ORDER. Both
 * entries have Order as their default module. The excluded sub-paths separate services whose paths
 * begin alike, as "/light_service_request" and "/light_service_request_helpdesk" do. The default
 * module is a plain string that findModule returns unchecked, so a misspelt name would not be
 * noticed here.
 */
export interface ServiceTypeEntry {
  /** The first segment of the service's paths. */
  path: string
  /** The module that serves it unless the site's setup names another. */
  defaultModule: string
  /** The text key of its name in the menus. */
  label: string
  /**
   * Null for a service without an icon, as with LEGAL, so whoever shows the icon has to allow for
   * it.
   */
  icon: ReactElement | null
  /** Paths that contain one of these belong to another service. */
  excludeSubPaths?: string[]
}

/**
 * RETAIL is the one known service without an entry. The table's type promises an entry for every
 * other name, which is why getModulePath can read the path without a check. A new service name
 * needs an entry below or has to be excluded here too. Names that come as plain strings, for
 * example from the server, may have no entry, so findModule and its neighbours look them up with
 * "?.".
 */
type ServedService = Exclude<ServiceName, typeof SERVICE.RETAIL>

/**
 * Makes the element once, while the table is being built, and the same element is then used
 * wherever the entry's icon is shown. That works because React elements are never changed after
 * their creation. The shared class name lets one style rule cover the icons of all services. In
 * the FOOD_MENUS entry, only the path and the default module depend on the app, "/shop" with Shop
 * or "/menus" with Menus; the label and this icon stay the same. Those two values belong together,
 * as getModulePath takes the path for both modules from this single entry.
 */
const serviceIcon = (Icon: ComponentType<{ className?: string }>) => <Icon className="service_icon" />

/** How the client presents each service. Services that it doesn't know have no entry. */
export const serviceTypes: Record<ServedService, ServiceTypeEntry> &
  Partial<Record<string, ServiceTypeEntry>> = toTable({
  [SERVICE.CONTACT]: {
    path: '/contacts',
    defaultModule: 'Contacts',
    label: 'Contacts',
    icon: serviceIcon(Phone24Icon),
  },
  [SERVICE.CONTENT]: {
    path: '/content',
    defaultModule: 'Content',
    label: 'Newsfeed',
    icon: serviceIcon(ContentIcon),
  },
  [SERVICE.CONTENT_PAGE]: {
    path: '/content_page',
    defaultModule: 'ContentPage',
    label: 'Content page',
    icon: serviceIcon(ContentPageIcon),
  },
  [SERVICE.EVENT]: {
    path: '/events',
    defaultModule: 'Events',
    label: 'Events',
    icon: serviceIcon(Event24Icon),
  },
  [SERVICE.FACILITY]: {
    path: '/facilities',
    defaultModule: 'Facilities',
    label: 'Facilities',
    icon: serviceIcon(FacilitiesIcon),
  },
  [SERVICE.FEEDBACK]: {
    path: '/feedback',
    defaultModule: 'Feedback',
    label: 'Feedback',
    icon: serviceIcon(Feedback24Icon),
  },
  [SERVICE.FOOD_ORDERS]: {
    path: '/order/history',
    defaultModule: 'Order',
    label: 'MyOrders',
    icon: serviceIcon(Receipt24Icon),
  },
  [SERVICE.AUDITS]: {
    path: '/audits',
    defaultModule: 'Audits',
    label: 'Audits',
    icon: serviceIcon(EditingListULIcon),
  },
  [SERVICE.JOURNEY_PLANNER]: {
    path: '/buses',
    defaultModule: 'JourneyPlanner',
    label: 'Buses',
    icon: serviceIcon(BusTimetableIcon),
  },
  [SERVICE.LEGAL]: { path: '/legal', defaultModule: 'Legal', label: 'Acknowledgements', icon: null },
  [SERVICE.MY_ACCOUNT]: {
    path: '/account',
    defaultModule: 'Account',
    label: 'Account',
    icon: serviceIcon(User24Icon),
  },
  [SERVICE.SERVICE_REQUEST]: {
    path: '/service_request',
    defaultModule: 'ServiceRequest',
    label: 'Requests',
    icon: serviceIcon(ServiceRequestIcon),
  },
  [SERVICE.SERVICE_REQUEST_LIGHT]: {
    path: '/light_service_request',
    defaultModule: 'ServiceRequestLight',
    label: 'Requests',
    icon: serviceIcon(ServiceRequestIcon),
    excludeSubPaths: ['light_service_request_helpdesk'],
  },
  [SERVICE.SERVICE_REQUEST_LIGHT_HELPDESK]: {
    path: '/light_service_request_helpdesk',
    defaultModule: 'ServiceRequestLightHelpdesk',
    label: 'Request Helpdesk',
    icon: serviceIcon(ToolIcon),
  },
  [SERVICE.SITE]: {
    path: '/sites',
    defaultModule: 'Sites',
    label: 'Location',
    icon: serviceIcon(Location24Icon),
  },
  [SERVICE.STAY]: {
    path: '/accomodation',
    defaultModule: 'Accomodation',
    label: 'Stays',
    icon: serviceIcon(StaysIcon),
  },
  [SERVICE.SURVEY]: {
    path: '/surveys',
    defaultModule: 'Surveys',
    label: 'Surveys',
    icon: serviceIcon(SurveyIcon),
  },
  [SERVICE.FOOD_MENU]: {
    path: '/menu',
    defaultModule: 'Order',
    label: 'Menu',
    icon: serviceIcon(Restaurant24Icon),
  },
  [SERVICE.FOOD_ORDER]: {
    path: '/order',
    defaultModule: 'Order',
    label: 'Order',
    icon: serviceIcon(Store24Icon),
    excludeSubPaths: ['/history'],
  },
  [SERVICE.SUPPLIER]: {
    path: '/suppliers',
    defaultModule: 'Suppliers',
    label: 'Suppliers',
    icon: serviceIcon(SuppliersIcon),
  },
  [SERVICE.REVIEW]: {
    path: '/review',
    defaultModule: 'Review',
    label: 'Review',
    icon: serviceIcon(ReviewIcon),
  },
  [SERVICE.STAMP]: {
    path: '/stamps',
    defaultModule: 'Stamps',
    label: 'FreeCoffee',
    icon: serviceIcon(FreeCoffeeIcon),
  },
  [SERVICE.FAQ]: { path: '/faq', defaultModule: 'Faq', label: 'FAQ', icon: serviceIcon(FaqIcon) },
  [SERVICE.MY_BUS]: {
    path: '/my_bus',
    defaultModule: 'MyBus',
    label: 'MyBus',
    icon: serviceIcon(UserIdentificationIcon),
  },
  [SERVICE.EXTERNAL_WEBSITE]: {
    path: '/external',
    defaultModule: 'ContentPage',
    label: 'ExternalWebsite',
    icon: serviceIcon(ContentPageIcon),
  },
  [SERVICE.ACCOMMODATION_REQUEST]: {
    path: '/accommodation_request',
    defaultModule: 'AccommodationRequest',
    label: 'Accommodation Request',
    icon: serviceIcon(AccommodationRequestIcon),
  },
  [SERVICE.FOOD_MENUS]: {
    ...getAppSpecificData({
      default: { path: '/shop', defaultModule: 'Shop' },
      lumora: { path: '/menus', defaultModule: 'Menus' },
    }),
    label: 'Menus',
    icon: serviceIcon(Store24Icon),
  },
  [SERVICE.FITBIT]: {
    path: '/fitbit',
    defaultModule: 'Fitbit',
    label: 'Fitbit',
    icon: serviceIcon(FitbitIcon),
  },
  [SERVICE.OCCUPANCY]: {
    path: '/occupancy',
    defaultModule: 'Occupancy',
    label: 'Occupancy',
    icon: serviceIcon(Occupancy24Icon),
  },
})
