/*
 * Keeps track of which module answers for each service type, in two tables: the registered modules
 * by id, and the id of the active one by type. Setup finds a module for each service, registers it
 * and has the store inject its reducer. Callers then look up the active module by type, or call
 * its api through getApi. The tables live as long as the page, and a new setup adds to them
 * without emptying them.
 */
import { store } from '@/store/store'
import type { AvailableService } from './Core/types/coreState'
import { findRegisteredModule } from './config/findModule'
import { modulesConfig } from './config/modulesConfig'
import { SERVICE } from './config/services'
import { getModuleConfig } from './moduleFiles'

type ModuleApi = Record<string, unknown>

export interface ModuleRecord {
  id: string
  serviceType: string
  api?: ModuleApi
  initialize?: () => boolean
}

/**
 * Loaded eagerly, so that getApi can answer synchronously. The keys are paths such as
 * `./Core/moduleApi.ts`.
 */
const apis = import.meta.glob<ModuleApi>('./*/moduleApi.ts', { eager: true, import: 'moduleApi' })
const modules: Record<string, ModuleRecord> = {}
/** The id of the active module by service type. */
const activeModulesId: Record<string, string> = {}

const getModuleById = (id: string) => modules[id]

const getActiveModuleByServiceType = (serviceType: string) => modules[activeModulesId[serviceType] ?? '']

function activate({ id, serviceType }: ModuleRecord) {
  activeModulesId[serviceType] = id
}

/**
 * Does nothing if another module has become active for the type. The record stays in `modules`, so
 * getModuleById still finds it.
 */
function inactivate({ id, serviceType }: ModuleRecord) {
  if (activeModulesId[serviceType] === id) delete activeModulesId[serviceType]
}

function register(id: string, serviceType: string) {
  const config = getModuleConfig(id)
  if (!config) {
    console.warn(`No config file for module: ${id}. Add a config.ts to the module's folder.`)
    return
  }
  const api = apis[`./${id}/moduleApi.ts`]
  if (!api)
    console.debug(`No api file for module: ${id}. A moduleApi.ts there can offer other modules something.`)
  const record: ModuleRecord = { id, serviceType, api, initialize: config.initialize }
  // Only an explicit false keeps the module out. Without an `initialize` in its config the result
  // is undefined, and registration goes on.
  if (record.initialize?.() === false) return
  modules[id] = record
  activate(record)
}

/**
 * Takes the services one after another, so of two modules with the same service type the later one
 * ends up active.
 */
async function setupFromServices(services: AvailableService[]) {
  register('Sites', SERVICE.SITE)
  for (const service of services) {
    if (service.name === SERVICE.MY_ACCOUNT) continue
    const id = findRegisteredModule(service)
    const serviceType = id && modulesConfig[id]?.serviceType
    if (!serviceType) continue
    register(id, serviceType)
    await store.injectReducerFromModuleId(id)
  }
}

/**
 * A function from the `moduleApi.ts` of the service's active module, or one that does nothing if there is
 * none.
 */
function getApi<Operation extends (...args: never[]) => unknown = (...args: unknown[]) => unknown>(
  serviceType: string,
  member: string,
) {
  // Looked up when getApi is called: a function that the caller keeps still belongs to the module
  // that was active then.
  const operation = getActiveModuleByServiceType(serviceType)?.api?.[member] ?? (() => undefined)
  return operation as (...args: Parameters<Operation>) => ReturnType<Operation> | undefined
}

const registry = {
  init: () => register('Core', 'Core'),
  setupFromServices,
  getApi,
  getActiveModuleByServiceType,
  getAllActiveModuleApi: (serviceType: string) => getActiveModuleByServiceType(serviceType)?.api ?? {},
  getModuleById,
  activate,
  inactivate,
}

/**
 * Knows the active module of each of the site's services. Modules call each other's `moduleApi.ts` through
 * it.
 */
export const getModuleRegistry = () => registry
