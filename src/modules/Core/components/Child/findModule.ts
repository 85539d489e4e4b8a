import { coreServices, modulesConfig } from '@/modules/config/modulesConfig'
import { serviceTypes } from '@/modules/config/serviceTypes'
import type { AvailableService } from '../../types/coreState'

/** The module that a service's setup names, when that module serves this very service. */
function findChosenModule({ name, setupOptions }: AvailableService) {
  const chosen = setupOptions?.find(({ code }) => code === 'module')?.value
  return chosen && modulesConfig[chosen]?.serviceType === name ? chosen : undefined
}

export type ModuleChoice = 'noService' | 'notOnSite' | { moduleId: string }

/** The module that serves the first segment of a path on the user's site. */
export function findModule(serviceRoot: string, services: AvailableService[]): ModuleChoice {
  const entry = Object.entries(serviceTypes).find(([, type]) => type?.path === `/${serviceRoot}`)
  const [serviceName, type] = entry ?? []
  if (!serviceName || !type) return 'noService'
  const service = services.find(({ name }) => name === serviceName)
  if (!service && !coreServices.includes(serviceName)) return 'notOnSite'
  return { moduleId: (service && findChosenModule(service)) ?? type.defaultModule }
}
