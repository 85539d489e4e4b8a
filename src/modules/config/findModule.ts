import type { AvailableService } from '@/modules/Core/types/coreState'
import { coreServices, modulesConfig } from './modulesConfig'
import { serviceTypes } from './serviceTypes'

/**
 * Which module serves a service. There are three rules, and sites are set up with each of them:
 * the registry follows the setup option whose name is "module", pages the one whose code is "module",
 * and the home page takes each service's own module.
 */

/** The module that the site's setup names, when that module serves this very service. */
function findChosenModule({ name, setupOptions }: AvailableService, key: 'name' | 'code') {
  const chosen = setupOptions?.find(option => option[key] === 'module')?.value
  return chosen && modulesConfig[chosen]?.serviceType === name ? chosen : undefined
}

const getOwnModule = (serviceName: string) => serviceTypes[serviceName]?.defaultModule

/** The module that other modules reach through the registry. */
export const findRegisteredModule = (service: AvailableService) =>
  findChosenModule(service, 'name') ?? getOwnModule(service.name)

/** The modules whose widgets the home page shows, each once, in the server's order. */
export const findWidgetModules = (services: AvailableService[]) => [
  ...new Set(services.flatMap(({ name }) => getOwnModule(name) ?? [])),
]

export type ModuleChoice = 'noService' | 'notOnSite' | { moduleId: string }

/** The module that serves the pages below the first segment of a path on the user's site. */
export function findModule(serviceRoot: string, services: AvailableService[]): ModuleChoice {
  const entry = Object.entries(serviceTypes).find(([, type]) => type?.path === `/${serviceRoot}`)
  const [serviceName, type] = entry ?? []
  if (!serviceName || !type) return 'noService'
  const service = services.find(({ name }) => name === serviceName)
  if (!service && !coreServices.includes(serviceName)) return 'notOnSite'
  return { moduleId: (service && findChosenModule(service, 'code')) ?? type.defaultModule }
}
