import { SERVICE } from '@/modules/config/services'
import { getModuleRegistry } from '@/modules/registry'

/** Where the site's users ask for something to be fixed; undefined where they can't. */
export const useRequestPath = () =>
  getModuleRegistry().getApi<() => string>(SERVICE.SERVICE_REQUEST, 'getRequestCreationPath')()
