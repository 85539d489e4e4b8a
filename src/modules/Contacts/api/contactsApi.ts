import { readItems } from '@/helpers/readItems'
import { mockResponse } from '../mocks/mockResponse'
import type { DirectoryContact } from '../types/contacts'
import { getApiEndpoints } from './endpoints'

const endpoints = getApiEndpoints()

function readContacts(answer: { siteContacts?: (DirectoryContact | null)[] | null } | null) {
  if (!answer) throw new Error('The answer is empty')
  return readItems(answer.siteContacts)
}

export const contactsApi = endpoints.api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getContacts: build.query<DirectoryContact[], string>({
      query: siteId => ({
        ...endpoints.getSiteContacts(siteId),
        method: 'GET',
        mockData: mockResponse.getContacts,
      }),
      transformResponse: readContacts,
      providesTags: ['contacts'],
    }),
  }),
})

export const { useGetContactsQuery } = contactsApi
