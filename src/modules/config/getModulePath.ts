import { modulesConfig, type ModuleId } from './modulesConfig'
import { serviceTypes } from './serviceTypes'

/** The route root of the service that the module serves. */
export const getModulePath = (moduleId: ModuleId) => serviceTypes[modulesConfig[moduleId].serviceType].path
