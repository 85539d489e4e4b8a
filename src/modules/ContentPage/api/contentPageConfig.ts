/*
 * Says for each brand which endpoint table holds content pages and how a request names the page it
 * wants.
 */
import { gatewayPath } from '@/api/gatewayPath'
import { api, tolvApi, type EndpointTable } from '@/api/tables'
import type { QueryParams } from '@/api/types'
import { getAppSpecificData } from '@/helpers/misc/brand'

interface ContentPageConfig {
  api: EndpointTable
  apiPath: (id: string) => string
  apiParams: (id: string) => QueryParams | undefined
  showChildrenPagesList: boolean
}

export const contentPageConfig = () =>
  getAppSpecificData<ContentPageConfig>({
    default: {
      api: tolvApi,
      // The id is part of the path, so apiParams adds nothing.
      apiPath: id => gatewayPath`/v1/contentpages/${id}`,
      apiParams: () => undefined,
      showChildrenPagesList: true,
    },
    lumora: {
      api,
      // The path is the same for every page; the id travels as a parameter.
      apiPath: () => '/v2/site/contentpage',
      apiParams: id => ({ id }),
      showChildrenPagesList: false,
    },
  })
