import { SwitchSite } from './components/SwitchSite/LentSwitchSite'

/** Available to other modules through the registry. */
export const moduleApi = { getSwitchSiteComponent: () => SwitchSite }
