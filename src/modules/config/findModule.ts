import type { AvailableService } from '@/modules/Core/types/coreState'
import { coreServices, modulesConfig } from './modulesConfig'
import { serviceTypes } from './serviceTypes'

/**
 * Finds the module that serves a service. There are three rules, and sites are set up for each of them: the
 * registry uses the setup option whose `name` is "module", pages use the one whose `code` is "module", and
 * the home page always uses the service's default module.
 */

/** The module that the setup option names, if it is one for this service. */
function findChosenModule({ name, setupOptions }: AvailableService, key: 'name' | 'code') {
  const chosen = setupOptions?.find(option => option[key] === 'module')?.value
  return chosen && modulesConfig[chosen]?.serviceType === name ? chosen : undefined
}

const getDefaultModule = (serviceName: string) => serviceTypes[serviceName]?.defaultModule

/** The module that other modules get from the registry. */
export const findRegisteredModule = (service: AvailableService) =>
  findChosenModule(service, 'name') ?? getDefaultModule(service.name)

/** The modules whose widgets the home page shows, each once, in the server's order. */
export const findWidgetModules = (services: AvailableService[]) => [
  ...new Set(services.flatMap(({ name }) => getDefaultModule(name) ?? [])),
]

export type ModuleChoice = 'noService' | 'notOnSite' | { moduleId: string }

/** The module that serves all paths with this first segment on the user's site. */
export function findModule(serviceRoot: string, services: AvailableService[]): ModuleChoice {
  const entry = Object.entries(serviceTypes).find(([, type]) => type?.path === `/${serviceRoot}`)
  const [serviceName, type] = entry ?? []
  if (!serviceName || !type) return 'noService'
  const service = services.find(({ name }) => name === serviceName)
  if (!service && !coreServices.includes(serviceName)) return 'notOnSite'
  return { moduleId: (service && findChosenModule(service, 'code')) ?? type.defaultModule }
}
