/*
 * Adds the queries for a content page and for its child pages to the brand's endpoint table, and
 * exports their hooks. The config supplies the table, path and parameters, so one set of
 * definitions serves every brand.
 */
import { requirePresent } from '@/api/requirePresent'
import { readItems } from '@/helpers/readItems'
import { readRecord } from '@/helpers/readRecord'
import { mockResponse } from '../mocks/mockResponse'
import type { ChildPage, ContentPageDetail } from '../types/contentPage'
import { contentPageConfig } from './contentPageConfig'

/**
 * Read once, when the module loads.
 */
const config = contentPageConfig()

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
      // The third argument is that of the query, which gives readRecord the requested id.
      transformResponse: (answer: ContentPageDetail | null, _meta, { id }) =>
        requirePresent(readRecord(answer, id)),
      providesTags: (_page, _error, { id }) => [{ type: 'contentPage', id }],
    }),

    /** Shown below their parent page, which a failure must not replace with the error page. */
    getChildrenPages: build.query<ChildPage[], { id: string }>({
      // No parameters are sent, so the id must be in the path. The lumora path lacks it, and that
      // brand has showChildrenPagesList off.
      query: ({ id }) => ({
        url: `${config.apiPath(id)}/children`,
        method: 'GET',
        opts: { useErrorBoundary: 'reportOnly' },
        mockData: mockResponse.getChildrenPages,
      }),
      transformResponse: readItems<ChildPage>,
      // This tag differs from the page's own, so invalidating one leaves the other cached.
      providesTags: (_pages, _error, { id }) => [{ type: 'contentPageChildren', id }],
    }),
  }),
})

export const { useGetContentPageQuery, useGetChildrenPagesQuery } = contentPageApi
