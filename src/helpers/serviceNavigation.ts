import { pagePaths } from '@/modules/Core/config'
import type { AvailableService, ServiceNavigation } from '@/modules/Core/types/coreState'
import { servicesHiddenInNav } from '@/modules/config/modulesConfig'
import { SERVICE } from '@/modules/config/services'
import { serviceTypes, type ServiceTypeEntry } from '@/modules/config/serviceTypes'
import { encodeBase64 } from './base64'
import { getSetupOption } from './getSetupOption'
import type { Label } from './hooks/useLabel'
import { isServiceType } from './misc/isServiceType'
import { decodeSegment } from './routing/matchRoute'

/** A service with a menu entry. */
export type NavigationService = AvailableService & { navigation: ServiceNavigation }

/** Services whose menu entry has a name from the site, not from the client's texts. */
const SERVICES_NAMED_BY_SITE = [SERVICE.CONTENT_PAGE, SERVICE.EXTERNAL_WEBSITE]

const getEntry = ({ name }: AvailableService) => serviceTypes[name] as ServiceTypeEntry

const getOption = (service: AvailableService, name: string) =>
  getSetupOption(name, service.setupOptions).value || undefined

const isInNavigation = (service: AvailableService): service is NavigationService =>
  Boolean(service.navigation?.isEnabled) &&
  !isServiceType(service, servicesHiddenInNav) &&
  Object.hasOwn(serviceTypes, service.name) &&
  !getSetupOption('navItemHidden', service.setupOptions).isActive

/** The services with a menu entry, in the site's order. */
export const getServicesWithNav = (services: AvailableService[] = []) =>
  services.filter(isInNavigation).toSorted((a, b) => a.navigation.orderIndex - b.navigation.orderIndex)

/** Whether the site has a menu entry for the service of this name. */
export const hasNavigationEnabled = (services: AvailableService[], serviceName: string) =>
  services.some(({ name, navigation }) => name === serviceName && navigation?.isEnabled === true)

/** The name of a service's menu entry. */
export const getItemLabel = (service: NavigationService, label: Label) =>
  isServiceType(service, SERVICES_NAMED_BY_SITE)
    ? label(service.navigation.name)
    : label(getEntry(service).label, { textTransform: 'capitalize' })

/** The root page of a content page tree, which the site names by its menu entry. */
export const getContentPagePath = (navItemName: string) =>
  `${serviceTypes[SERVICE.CONTENT_PAGE].path}/${encodeURIComponent(navItemName)}`

function getEmbeddedPageLink(service: NavigationService, embeddedUrl: string) {
  const vendorCode = getOption(service, 'embeddedVendorCode')
  const url = encodeURIComponent(encodeBase64(embeddedUrl))
  const title = encodeURIComponent(service.navigation.name)
  const code = vendorCode ? `&code=${encodeURIComponent(vendorCode)}` : ''
  return `${pagePaths.ExternalContent}?url=${url}&title=${title}${code}`
}

/** The target of a service's menu entry: a path of the app, or an external URL. */
export function getServiceNavLink(service: NavigationService) {
  const embeddedUrl = getOption(service, 'emmbededURL')
  if (embeddedUrl) return getEmbeddedPageLink(service, embeddedUrl)
  const ownPath =
    service.name === SERVICE.CONTENT_PAGE
      ? getContentPagePath(service.navigation.name)
      : getEntry(service).path
  return getOption(service, 'externalUrl') ?? ownPath
}

/** Whether the current page belongs to the service's menu entry. */
export function isServiceActive(
  service: NavigationService,
  { pathname, search }: { pathname: string; search: string },
) {
  if (pathname === pagePaths.ExternalContent) {
    const embeddedUrl = getOption(service, 'emmbededURL')
    return embeddedUrl !== undefined && new URLSearchParams(search).get('url') === encodeBase64(embeddedUrl)
  }

  const { path, excludeSubPaths = [] } = getEntry(service)
  const isOwnPath = pathname === path || pathname.startsWith(`${path}/`)
  if (!isOwnPath || excludeSubPaths.some(excluded => pathname.includes(excluded))) return false

  const [firstSegment] = pathname.slice(path.length + 1).split('/')
  return (
    service.name !== SERVICE.CONTENT_PAGE ||
    !firstSegment ||
    decodeSegment(firstSegment) === service.navigation.name
  )
}
