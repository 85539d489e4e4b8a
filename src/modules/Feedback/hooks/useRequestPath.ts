import { SERVICE } from '@/modules/config/services'
import { getModuleRegistry } from '@/modules/registry'

/** The path of the service request form; undefined if the site has none. */
export const useRequestPath = () =>
  getModuleRegistry().getApi<() => string>(SERVICE.SERVICE_REQUEST, 'getRequestCreationPath')()
