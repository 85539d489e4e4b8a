import { requirePresent } from '@/api/requirePresent'
import { gatewayPath } from '@/api/gatewayPath'
import { decodeBase64 } from '@/helpers/base64'
import { toIsoDateString } from '@/helpers/dateTime'
import { mockResponse } from '../../mocks/mockResponse'
import type { LegalAcknowledgement, LegalDocument, LegalDocumentBody } from '../../types/legalDocuments'
import { getLegalDocsConfig } from '../coreConfig'

const { api, apiVersion } = getLegalDocsConfig()

/** Every page waits for them, and none stays closed because they do not come. */
const opts = { useErrorBoundary: 'reportOnly' } as const

interface Acknowledgements {
  acknowledgements: LegalAcknowledgement[]
}

interface Documents {
  documents: LegalDocument[]
}

interface Typed {
  type: { value?: number }
}

/** The list, and each entry with its type, whatever the server has left out. */
const toTypedList = <Entry extends Typed>(list: Entry[] | null | undefined) =>
  (list ?? []).map(entry => ({ ...entry, type: (entry.type as Entry['type'] | null | undefined) ?? {} }))

const toHtml = (answer: LegalDocumentBody | null) => decodeBase64(requirePresent(answer?.data))

export const legalDocumentsApi = api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getAcknowledgements: build.query<Acknowledgements, void>({
      query: () => ({
        url: `/${apiVersion}/legaldocuments/acknowledgements`,
        method: 'GET',
        mockData: mockResponse.getAcknowledgements,
        opts,
      }),
      transformResponse: (answer: Partial<Acknowledgements> | null) => ({
        acknowledgements: toTypedList(answer?.acknowledgements),
      }),
      providesTags: ['acknowledgments'],
      // Every guarded page waits for it; a minute on an open page must not make the next one wait again.
      keepUnusedDataFor: 12 * 3600,
    }),

    getAllLegalDocuments: build.query<Documents, { geoCode: string; languageCode: string }>({
      query: params => ({
        url: `/${apiVersion}/legaldocuments`,
        method: 'GET',
        params,
        mockData: mockResponse.getAllLegalDocuments,
        opts,
      }),
      transformResponse: (answer: Partial<Documents> | null) => ({
        documents: toTypedList(answer?.documents),
      }),
      providesTags: ['legalDocs'],
      keepUnusedDataFor: 5,
    }),

    getOneLegalDocument: build.query<string, { id: string }>({
      query: ({ id }) => ({
        url: `/${apiVersion}${gatewayPath`/legaldocuments/${id}`}`,
        method: 'GET',
        // The access rules lead to it, so the full error page would come back with every page.
        opts: { useErrorBoundary: 'reportOnly' },
        mockData: mockResponse.getOneLegalDocument,
      }),
      transformResponse: toHtml,
      providesTags: ['legalDocs'],
    }),

    getPublicLegalDocument: build.query<string, { id: string; geoCode: string }>({
      query: ({ id, geoCode }) => ({
        url: `/${apiVersion}${gatewayPath`/publicdocuments/${id}`}`,
        method: 'GET',
        params: { geoCode },
        // Its page offers to ask again, also to readers for whom home is closed.
        opts: { useErrorBoundary: 'reportOnly' },
        mockData: mockResponse.getOneLegalDocument,
      }),
      transformResponse: toHtml,
      providesTags: ['legalDocs'],
    }),

    acknowledgeLegalDoc: build.mutation<unknown, { documentId: string }>({
      query: ({ documentId }) => ({
        url: `/${apiVersion}/legaldocuments/acknowledgements`,
        method: 'POST',
        data: { documentId, acknowledgedOn: toIsoDateString(new Date()) },
        mockData: mockResponse.acknowledgeLegalDoc,
        opts: { useErrorBoundary: 'reportOnly' },
      }),
      // Fetching them again takes the page off the screen, which has to tell of a failure.
      invalidatesTags: (_result, error) => (error ? [] : ['acknowledgments']),
    }),
  }),
})

export const {
  useGetAcknowledgementsQuery,
  useGetAllLegalDocumentsQuery,
  useGetOneLegalDocumentQuery,
  useLazyGetOneLegalDocumentQuery,
  useGetPublicLegalDocumentQuery,
  useAcknowledgeLegalDocMutation,
} = legalDocumentsApi
