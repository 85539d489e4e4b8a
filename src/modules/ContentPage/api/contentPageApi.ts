import { readItems } from '@/helpers/readItems'
import { mockResponse } from '../mocks/mockResponse'
import type { ChildPage, ContentPageDetail } from '../types/contentPage'
import { contentPageConfig } from './contentPageConfig'

const config = contentPageConfig()

function readPage(answer: ContentPageDetail | null) {
  if (!answer?.id) throw new Error('The answer holds no page')
  return answer
}

export const contentPageApi = config.api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getContentPage: build.query<ContentPageDetail, { id: string }>({
      query: ({ id }) => ({
        url: config.apiPath(id),
        method: 'GET',
        params: config.apiParams(id),
        mockData: mockResponse.getContentPage,
      }),
      transformResponse: readPage,
      providesTags: (_page, _error, { id }) => [{ type: 'contentPage', id }],
    }),

    /** A part of the page above them, which stays when they don't come. */
    getChildrenPages: build.query<ChildPage[], { id: string }>({
      query: ({ id }) => ({
        url: `${config.apiPath(id)}/children`,
        method: 'GET',
        opts: { useErrorBoundary: false },
        mockData: mockResponse.getChildrenPages,
      }),
      transformResponse: readItems<ChildPage>,
      providesTags: (_pages, _error, { id }) => [{ type: 'contentPageChildren', id }],
    }),
  }),
})

export const { useGetContentPageQuery, useGetChildrenPagesQuery } = contentPageApi
