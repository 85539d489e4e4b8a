import { requirePresent } from '@/api/requirePresent'
import { gatewayPath } from '@/api/gatewayPath'
import { decodeBase64 } from '@/helpers/base64'
import { toIsoDateString } from '@/helpers/dateTime'
import { mockResponse } from '../../mocks/mockResponse'
import type { LegalAcknowledgement, LegalDocument, LegalDocumentBody } from '../../types/legalDocuments'
import { getLegalDocsConfig } from '../coreConfig'

const { api, apiVersion } = getLegalDocsConfig()

/** Every page waits for these lists, but a failure must not lock the user out. */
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

/** Fills in a missing list, and a missing type of its entries. */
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
      // Every guarded page waits for this answer, so it must not expire while the user stays on one page.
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
        // The access rules redirect to this document, so an error page would appear for every page.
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
        // Its page offers a retry; the error page would only lead home, which readers may have no access to.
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
      // After a failure there is no refetch: its loading page would replace the message about the failure.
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
