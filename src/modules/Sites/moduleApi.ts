import { lazyScreen } from '@/helpers/lazyScreen'

const SwitchSite = lazyScreen(async () => ({
  default: (await import('./components/SwitchSite/SwitchSite')).SwitchSite,
}))

/** What other modules may ask of Sites through the registry. */
export const moduleApi = { getSwitchSiteComponent: () => SwitchSite }
