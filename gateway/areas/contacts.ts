/*
 * Serves one fixed list of contacts on both routers, whatever the site.
 */
import { contacts } from '@/modules/Contacts/mocks/bodies'
import type { Area } from '../gateway.ts'
import { readQuery } from '../shared/readBody.ts'
import { signedIn } from '../shared/signedIn.ts'

export const addContacts: Area = ({ api, tolv }) => {
  tolv.get('/v1/sites/:siteId/contacts', signedIn, c => c.json(contacts))
  api.get('/v2/site/contacts', signedIn, c => {
    // The value isn't used, as the answer doesn't depend on the site.
    readQuery(c, 'siteId')
    return c.json(contacts)
  })
}
