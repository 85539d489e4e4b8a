import { SwitchSite } from './components/SwitchSite/LentSwitchSite'

/** What other modules may ask of Sites through the registry. */
export const moduleApi = { getSwitchSiteComponent: () => SwitchSite }
