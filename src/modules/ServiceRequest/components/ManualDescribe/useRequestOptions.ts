/*
 * Combines the queries for sites and request types into select options, with translated labels
 * beside the original names. The raw queries are returned too, so that the caller can handle their
 * state.
 */
import type { Label } from '@/helpers/hooks/useLabel'
import {
  useGetServiceRequestsSitesQuery,
  useGetServiceRequestsTypesQuery,
} from '../../api/serviceRequestGatewayApi'
import { getServiceRequestConfigurations, requestCategories } from '../../config'

const { requestTypesFromApi } = getServiceRequestConfigurations()

const toOptions = (named: { id: string; name: string }[], label: Label) =>
  named.map(({ id, name }) => ({ value: id, label: label(name), name }))

/** The sites that accept requests, and the categories for the chosen site. */
export function useRequestOptions(siteId: string | undefined, label: Label) {
  const sitesQuery = useGetServiceRequestsSitesQuery()
  // The empty id only satisfies the type: without a site the query is skipped.
  const typesQuery = useGetServiceRequestsTypesQuery(
    { siteId: siteId ?? '' },
    { skip: !requestTypesFromApi || !siteId },
  )
  const { data: sites = [] } = sitesQuery
  // Unlike data, currentData is empty while another site's types load, so the previous site's
  // categories are never offered for the new one.
  const { currentData: types = [] } = typesQuery
  const categories = requestCategories.map(category => ({ value: category, label: label(category) }))
  return {
    site: sites.find(({ id }) => id === siteId),
    siteOptions: toOptions(sites, label),
    areSitesLoading: sitesQuery.isFetching,
    categoryOptions: requestTypesFromApi ? toOptions(types, label) : categories,
    areTypesLoading: typesQuery.isFetching,
    queries: [sitesQuery, typesQuery],
  }
}
