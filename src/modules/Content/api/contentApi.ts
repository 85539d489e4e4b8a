/*
 * Defines the queries for a site's feed and for a single article, and the mutations that set a
 * reaction or take it back. The endpoints are injected in two steps, because changeItem is built
 * from the finished queries and the mutations in turn need changeItem to update the cached copies.
 * Raw answers pass through the readers before they are cached, so components get complete items.
 */
import { changeCachedItems } from '@/api/changeCachedItems'
import type { ErrorPageOption } from '@/api/errorPageOption'
import { type NewReaction, reactionCall } from '@/api/reactionCall'
import { readRecord } from '@/helpers/readRecord'
import { mockResponse } from '../mocks/mockResponse'
import { type Article, type ArticleRecord, type FeedItem, IContentType } from '../types/content'
import { contentConfig } from './contentConfig'
import { getFeedRequest } from './getFeedRequest'
import { readArticle, readFeed } from './readContent'

interface HomeArguments extends ErrorPageOption {
  siteId: string
  languageCode: string
}

const DAYS_IN_FEED = 60

/**
 * Evaluated on import, so the brand must be settled before this module loads.
 */
const config = contentConfig()

const contentQueries = config.api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getHome: build.query<FeedItem[], HomeArguments>({
      // useErrorBoundary is split off here, so it reaches the base query as an option and stays
      // out of the feed's parameters.
      async queryFn({ useErrorBoundary, ...place }, _api, _options, baseQuery) {
        const { data, error } = await baseQuery({
          ...getFeedRequest({ ...place, days: DAYS_IN_FEED }),
          opts: { useErrorBoundary },
        })
        if (error) return { error }
        return { data: readFeed(data).filter(({ type }) => type !== IContentType.INMOMENT_SURVEY) }
      },
      providesTags: ['content'],
    }),

    getContent: build.query<Article, { id: string; siteId: string }>({
      async queryFn({ id, siteId }, _api, _options, baseQuery) {
        const { data, error } = await baseQuery({
          url: config.contentsUrl(id),
          method: 'GET',
          params: config.getContentParams(id, siteId),
          mockData: mockResponse.getContent,
        })
        const answer = data as ArticleRecord | null | undefined
        // The code in the body is checked before the call's own error, so a refusal that arrives
        // with status 200 fails as well.
        if (answer?.error?.code) return { error: { status: 403, data: answer } }
        const article = readRecord(answer, id)
        // A queryFn has to return either data or an error, hence the empty error for a call that
        // succeeded but brought no usable article.
        return article ? { data: await readArticle(article) } : { error: error ?? {} }
      },
      // Invalidating this tag reloads the one article and leaves the feed alone; invalidating the
      // bare type "content" reaches both.
      providesTags: (_article, _error, { id }) => [{ type: 'content', id }],
    }),
  }),
})

/**
 * Tells for each query how to get from its cached data to the items in it. A further query that
 * caches content needs an entry here, or its copies won't follow a reaction.
 */
const changeItem = changeCachedItems(contentQueries, {
  getHome: feed => feed,
  getContent: article => [article],
})

export const contentApi = contentQueries.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    updateContentReaction: build.mutation(
      reactionCall(changeItem, 'content', ({ id, reactionType }: NewReaction) => ({
        url: config.reactionUrl(id),
        method: 'POST',
        data: config.updateReactionParams(id, reactionType),
      })),
    ),

    deleteContentReaction: build.mutation(
      reactionCall(changeItem, 'content', ({ id }: Pick<NewReaction, 'id'>) => ({
        url: config.reactionUrl(id),
        method: 'DELETE',
        data: config.deleteContentParams(id),
      })),
    ),
  }),
})

export const {
  useGetHomeQuery,
  useGetContentQuery,
  useUpdateContentReactionMutation,
  useDeleteContentReactionMutation,
} = contentApi
