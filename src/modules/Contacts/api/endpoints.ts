/*
 * Tells where each brand gets a site's contacts: the default has the site in the path, the other
 * sends it as a query parameter.
 */
import { gatewayPath } from '@/api/gatewayPath'
import { api, tolvApi, type EndpointTable } from '@/api/tables'
import type { QueryParams } from '@/api/types'
import { getAppSpecificData } from '@/helpers/misc/brand'

interface ContactsEndpoints {
  /**
   * Belongs with the address beside it, so change the two together.
   */
  api: EndpointTable
  getSiteContacts: (siteId: string) => { url: string; params?: QueryParams }
}

export const getApiEndpoints = () =>
  getAppSpecificData<ContactsEndpoints>({
    default: {
      api: tolvApi,
      getSiteContacts: siteId => ({ url: gatewayPath`/v1/sites/${siteId}/contacts` }),
    },
    lumora: { api, getSiteContacts: siteId => ({ url: '/v2/site/contacts', params: { siteId } }) },
  })
