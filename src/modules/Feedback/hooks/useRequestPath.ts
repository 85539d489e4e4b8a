import { SERVICE } from '@/modules/config/services'
import { getModuleRegistry } from '@/modules/registry'
import { checkIfServiceAvailable } from '@/modules/services'

/** The path of the service request form; undefined if the site has none. */
export const useRequestPath = () =>
  // The registry still has the modules of a site that the user has left.
  checkIfServiceAvailable(SERVICE.SERVICE_REQUEST)
    ? getModuleRegistry().getApi<() => string>(SERVICE.SERVICE_REQUEST, 'getRequestCreationPath')()
    : undefined
