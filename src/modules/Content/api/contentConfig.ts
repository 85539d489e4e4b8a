/*
 * Describes for each brand how its content gateway is addressed and which features are on, and
 * lets getAppSpecificData choose the table. Callers pass the same arguments whatever the brand,
 * and each table picks those that its gateway takes. The default table puts an article's id into
 * the path; the lumora table uses fixed paths and sends the id as a parameter or in the body.
 */
import { gatewayPath } from '@/api/gatewayPath'
import { api, tolvApi, type EndpointTable } from '@/api/tables'
import type { QueryParams } from '@/api/types'
import { getAppSpecificData } from '@/helpers/misc/brand'
import type { ReactionType } from '@/helpers/reactions.helpers'

interface ContentConfig {
  api: EndpointTable
  gethomeUrl: string
  /** The dates look like "2024-08-05". Each brand's gateway takes only some of the arguments. */
  getHomeParams: (
    startDate: string,
    endDate: string,
    siteId: string,
    languageCode: string,
    contractId?: string,
  ) => QueryParams
  contentsUrl: (id: string) => string
  /**
   * Undefined where the URL already says which article is meant.
   */
  getContentParams: (id: string, siteId: string) => QueryParams | undefined
  reactionUrl: (id: string) => string
  updateReactionParams: (id: string, reactionType: ReactionType) => object
  deleteContentParams: (id: string) => object | undefined
  isReactionsEnabled: boolean
  isCategoryEnabled: boolean
  /** The text key of the heading above the promotions. */
  promotionsWidgetTitle: string
}

export const contentConfig = () =>
  getAppSpecificData<ContentConfig>({
    default: {
      api: tolvApi,
      gethomeUrl: '/v1/contents/homepage',
      // The day range and the language are ignored here, so the days chosen by a caller have no
      // effect on this request.
      getHomeParams: (_startDate, _endDate, siteId) => ({ siteId }),
      contentsUrl: id => gatewayPath`/v1/contents/${id}`,
      getContentParams: () => undefined,
      reactionUrl: id => gatewayPath`/v1/contents/${id}/reaction`,
      updateReactionParams: (_id, reactionType) => ({ reactionType }),
      deleteContentParams: () => undefined,
      isReactionsEnabled: true,
      isCategoryEnabled: false,
      promotionsWidgetTitle: 'Ref: Carousel title promo',
    },
    lumora: {
      api,
      gethomeUrl: '/v2/content/homepage',
      // contractId is undefined for a caller that has none, as in getHome.
      getHomeParams: (startDate, endDate, siteId, languageCode, contractId) => ({
        startDate,
        endDate,
        siteId,
        languageCode,
        contractId,
      }),
      contentsUrl: () => '/v2/content',
      getContentParams: (id, siteId) => ({ id, siteId }),
      // The same URL serves all articles, so the id has to travel in the body, even when a
      // reaction is taken back.
      reactionUrl: () => '/v2/content/reaction',
      updateReactionParams: (id, reactionType) => ({ id, reactionType }),
      deleteContentParams: id => ({ id }),
      isReactionsEnabled: false,
      isCategoryEnabled: true,
      promotionsWidgetTitle: 'Ref: Lumora Carousel title promo',
    },
  })
