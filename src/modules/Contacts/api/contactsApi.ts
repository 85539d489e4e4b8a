import { existing } from '@/api/existing'
import { readItems } from '@/helpers/readItems'
import { mockResponse } from '../mocks/mockResponse'
import type { DirectoryContact } from '../types/contacts'
import { getApiEndpoints } from './endpoints'

const endpoints = getApiEndpoints()

interface ContactsAnswer {
  siteContacts?: (DirectoryContact | null)[] | null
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
      transformResponse: (answer: ContactsAnswer | null) => readItems(existing(answer).siteContacts),
      providesTags: ['contacts'],
    }),
  }),
})

export const { useGetContactsQuery } = contactsApi
