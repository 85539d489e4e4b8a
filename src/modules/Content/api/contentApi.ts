import { changeCachedItems } from '@/api/changeCachedItems'
import { type ErrorPageOption, ignoreErrorPageOption } from '@/api/errorPageOption'
import { readNewCounts, showReaction, type StartedReaction } from '@/api/showReaction'
import type { ReactionCounts, ReactionType } from '@/helpers/reactions.helpers'
import { mockResponse } from '../mocks/mockResponse'
import { type Article, type ArticleRecord, type FeedItem, IContentType } from '../types/content'
import { contentConfig } from './contentConfig'
import { getFeedRequest } from './getFeedRequest'
import { readArticle, readFeed } from './readContent'

interface HomeArguments extends ErrorPageOption {
  siteId: string
  languageCode: string
}

interface ReactionArguments {
  id: string
  reactionType: ReactionType
}

const DAYS_IN_FEED = 60

const config = contentConfig()

export const contentApi = config.api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getHome: build.query<FeedItem[], HomeArguments>({
      async queryFn({ useErrorBoundary, ...place }, _api, _options, baseQuery) {
        const { data, error } = await baseQuery({
          ...getFeedRequest({ ...place, days: DAYS_IN_FEED }),
          opts: { useErrorBoundary },
        })
        if (error) return { error }
        return { data: readFeed(data).filter(({ type }) => type !== IContentType.INMOMENT_SURVEY) }
      },
      serializeQueryArgs: ignoreErrorPageOption,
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
        const article = data as ArticleRecord | null | undefined
        if (article?.error?.code) return { error: { status: 403, data: article } }
        if (!article?.id) return { error: error ?? {} }
        return { data: readArticle(article) }
      },
      providesTags: (_article, _error, { id }) => [{ type: 'content', id }],
    }),

    updateContentReaction: build.mutation<ReactionCounts | null, ReactionArguments>({
      query: ({ id, reactionType }) => ({
        url: config.reactionUrl(id),
        method: 'POST',
        data: config.updateReactionParams(id, reactionType),
        opts: { useErrorBoundary: false },
      }),
      transformResponse: readNewCounts,
      onQueryStarted: ({ id, reactionType }, api) => startReaction(id, reactionType, api),
      invalidatesTags: ['content'],
    }),

    deleteContentReaction: build.mutation<ReactionCounts | null, Pick<ReactionArguments, 'id'>>({
      query: ({ id }) => ({
        url: config.reactionUrl(id),
        method: 'DELETE',
        data: config.deleteContentParams(id),
        opts: { useErrorBoundary: false },
      }),
      transformResponse: readNewCounts,
      onQueryStarted: ({ id }, api) => startReaction(id, null, api),
      invalidatesTags: ['content'],
    }),
  }),
})

const changeItem = changeCachedItems(contentApi, {
  getHome: feed => feed,
  getContent: article => [article],
})

// Its type is written out, as that of `contentApi` builds on it.
function startReaction(id: string, me: ReactionType | null, reaction: StartedReaction): Promise<void> {
  return showReaction(changeItem, id, me, reaction)
}

export const {
  useGetHomeQuery,
  useGetContentQuery,
  useUpdateContentReactionMutation,
  useDeleteContentReactionMutation,
} = contentApi
