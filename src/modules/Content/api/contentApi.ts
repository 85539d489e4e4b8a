import { changeCachedItems } from '@/api/changeCachedItems'
import { type ReactionCounts, type ReactionType, readReactions } from '@/helpers/reactions.helpers'
import type { AppDispatch } from '@/store/types'
import { mockResponse } from '../mocks/mockResponse'
import { type Article, type ArticleRecord, type FeedItem, IContentType } from '../types/content'
import { contentConfig } from './contentConfig'
import { getFeedRequest } from './getFeedRequest'
import { readArticle, readFeed } from './readContent'

interface HomeArguments {
  siteId: string
  languageCode: string
  useErrorBoundary?: false
}

interface ReactionArguments {
  id: string
  reactionType: ReactionType
}

const DAYS_IN_FEED = 60

const config = contentConfig()

/** Who reads already must not lose the page because asking again fails. */
const getOptions = (isAskedAgain = false, useErrorBoundary?: boolean) => ({
  opts: { useErrorBoundary: isAskedAgain ? false : useErrorBoundary },
})

/** An answer without counts leaves those on screen. */
const readAnswer = (answer: Partial<ReactionCounts> | null) =>
  answer?.reactions ? readReactions(answer) : null

/** Shows the user's reaction at once, then the server's counts; a refused one goes again. */
async function showReaction(
  id: string,
  me: ReactionType | null,
  {
    dispatch,
    queryFulfilled,
  }: { dispatch: unknown; queryFulfilled: Promise<{ data: ReactionCounts | null }> },
) {
  const change = dispatch as AppDispatch
  const undo = change(changeItem(id, ({ reactions }) => ({ reactions: { ...reactions, me } })))
  try {
    const { data } = await queryFulfilled
    if (data) change(changeItem(id, () => ({ reactions: data })))
  } catch {
    undo()
  }
}

export const contentApi = config.api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getHome: build.query<FeedItem[], HomeArguments>({
      async queryFn({ useErrorBoundary, ...place }, { forced }, _options, baseQuery) {
        const { data, error } = await baseQuery({
          ...getFeedRequest({ ...place, days: DAYS_IN_FEED }),
          ...getOptions(forced, useErrorBoundary),
        })
        if (error) return { error }
        return { data: readFeed(data).filter(({ type }) => type !== IContentType.INMOMENT_SURVEY) }
      },
      providesTags: ['content'],
    }),

    getContent: build.query<Article, { id: string; siteId: string }>({
      async queryFn({ id, siteId }, { forced }, _options, baseQuery) {
        const { data, error } = await baseQuery({
          url: config.contentsUrl(id),
          method: 'GET',
          params: config.getContentParams(id, siteId),
          ...getOptions(forced),
          mockData: mockResponse.getContent,
        })
        const article = data as ArticleRecord | null | undefined
        if (!article) return { error: error ?? {} }
        if (article.error?.code) return { error: { status: 403, data: article } }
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
      transformResponse: readAnswer,
      onQueryStarted: ({ id, reactionType }, api) => showReaction(id, reactionType, api),
      invalidatesTags: ['content'],
    }),

    deleteContentReaction: build.mutation<ReactionCounts | null, Pick<ReactionArguments, 'id'>>({
      query: ({ id }) => ({
        url: config.reactionUrl(id),
        method: 'DELETE',
        data: config.deleteContentParams(id),
        opts: { useErrorBoundary: false },
      }),
      transformResponse: readAnswer,
      onQueryStarted: ({ id }, api) => showReaction(id, null, api),
      invalidatesTags: ['content'],
    }),
  }),
})

const changeItem = changeCachedItems(contentApi, {
  getHome: feed => feed,
  getContent: article => [article],
})

export const {
  useGetHomeQuery,
  useGetContentQuery,
  useUpdateContentReactionMutation,
  useDeleteContentReactionMutation,
} = contentApi
