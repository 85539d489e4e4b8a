/*
 * Re-exports the module's queries, mutations and hooks from one place. The list page is wrapped in
 * lendScreen with a dynamic import, so nothing here imports it statically.
 */
import { lendScreen } from '../lend'

export {
  sitesApi,
  useGetPublicSitesQuery,
  useGetSitesQuery,
  useLazyGetSiteByCodeQuery,
  useSelectSiteMutation,
  useSetInitialSiteAndContractMutation,
} from './api/sitesApi'
export { SwitchSite } from './components/SwitchSite/LentSwitchSite'
export { useSiteCode } from './hooks/useSiteCode'
export { useSwitchSite } from './hooks/useSwitchSite'

export const LocationListPage = lendScreen(
  'Sites',
  () => import('./components/LocationListPage/LocationListPage'),
)
