/*
 * Tells whether the site has a service, ignoring case in its name.
 */
import { moduleApi } from './Core/moduleApi'

export function checkIfServiceAvailable(serviceName: string) {
  const wanted = serviceName.toLowerCase()
  return moduleApi.getAvailableSiteServices().some(({ name }) => name.toLowerCase() === wanted)
}
