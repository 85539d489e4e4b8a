/*
 * Adds the query for a site's contacts to the API of the current brand and exports its hook. The
 * answer is cleaned on arrival, so components get complete contacts.
 */
import { requirePresent } from '@/api/requirePresent'
import { fillAll, type Received } from '@/helpers/fillMissing'
import { readItems } from '@/helpers/readItems'
import { mockResponse } from '../mocks/mockResponse'
import type { DirectoryContact } from '../types/contacts'
import { getApiEndpoints } from './endpoints'

/**
 * Chosen once, when the module loads; the query is injected into that same API.
 */
const endpoints = getApiEndpoints()

interface ContactsAnswer {
  siteContacts?: (Received<DirectoryContact> | null)[] | null
}

const empty: DirectoryContact = { id: '', name: '', phone: '', email: '' }

export const contactsApi = endpoints.api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getContacts: build.query<DirectoryContact[], string>({
      query: siteId => ({
        ...endpoints.getSiteContacts(siteId),
        method: 'GET',
        mockData: mockResponse.getContacts,
      }),
      // Missing members are filled in before the filter runs. A contact with just an id is
      // dropped, one with just a phone number stays.
      transformResponse: (answer: ContactsAnswer | null) =>
        readItems(fillAll(requirePresent(answer).siteContacts, empty)).filter(
          ({ name, phone, email }) => name || phone || email,
        ),
    }),
  }),
})

export const { useGetContactsQuery } = contactsApi
