/*
 * Lets code outside React components read the Core state, by asking the store on each call.
 * Results are snapshots, so callers are not told of later changes.
 */
import { toLocale } from '@/helpers/dateTime'
import { store } from '@/store/store'
import { getModuleRegistry } from '@/modules/registry'
import type { SetupOption } from './types/coreState'

const core = () => store.getState().Core
const services = () => core().services.list
const activeSite = () => core().context.site ?? undefined

/** Available to other modules through the registry. Each function reads the current state. */
export const moduleApi = {
  // By default the id belongs to a module, whose service type the registry supplies; with another
  // value of "by" it is the service name itself. If nothing matches, the list is empty.
  getSetupOptions(id: string, by = 'moduleId'): SetupOption[] {
    const serviceName = by === 'moduleId' ? getModuleRegistry().getModuleById(id)?.serviceType : id
    return services().find(({ name }) => name === serviceName)?.setupOptions ?? []
  },
  getContentPageIdByNavItemName: (navigationName: string) =>
    services().find(({ name, navigation }) => name === 'ContentPage' && navigation?.name === navigationName)
      ?.contentPageId,
  getAvailableSiteServices: services,
  getActiveSite: activeSite,
  getActiveSiteId: () => activeSite()?.id,
  getActiveSiteCurrency: () => activeSite()?.currency ?? undefined,
  // Without a currency there is no formatter, since Intl.NumberFormat throws if the currency style
  // lacks a code. Language and currency are fixed at creation, so a change of either needs a new
  // formatter.
  createPriceFormatter() {
    const currency = activeSite()?.currency?.isoCode
    if (!currency) return undefined
    const format = {
      style: 'currency',
      currency,
      minimumFractionDigits: 2,
      maximumFractionDigits: 2,
    } as const
    return new Intl.NumberFormat(toLocale(store.getState().Shared.language.currentLanguageCode), format)
  },
}
