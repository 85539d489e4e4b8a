/*
 * Goes from module to service to path; Shop and Menus share one.
 */
import { modulesConfig, type ModuleId } from './modulesConfig'
import { serviceTypes } from './serviceTypes'

export const getModulePath = (moduleId: ModuleId) => serviceTypes[modulesConfig[moduleId].serviceType].path
