import { pagePaths } from '@/modules/Core/config'
import { serviceTypes, type ServiceTypeEntry } from '@/modules/config/serviceTypes'

type Area = [path: string, name: string]

const FIRST_AREAS: Area[] = [
  ['/home', 'Home'],
  ['/services', 'Services'],
  [pagePaths.LetsGo, 'Register'],
]
const LAST_AREAS: Area[] = [
  ['/access/legal', 'Legal'],
  ['/access', 'LoginPage'],
  [pagePaths.Notifications, 'NotificationsList'],
  [pagePaths.Onboarding, 'Onboarding'],
  [pagePaths.GuestRegistration, 'GuestRegistration'],
]

const findArea = (areas: Area[], path: string) => areas.find(([start]) => path.startsWith(start))?.[1]

/** The service with the longest matching path: "/content_page" also starts with "/content". */
function findService(path: string) {
  let found: ServiceTypeEntry | undefined
  for (const service of Object.values(serviceTypes)) {
    if (!service?.path || !path.startsWith(service.path)) continue
    if (service.excludeSubPaths?.some(part => path.includes(part))) continue
    if (!found || service.path.length > found.path.length) found = service
  }
  return found?.defaultModule
}

/** The module that a path belongs to, by its name in telemetry and analytics. */
export const getServiceName = (path: string) =>
  findArea(FIRST_AREAS, path) ?? findService(path) ?? findArea(LAST_AREAS, path)
