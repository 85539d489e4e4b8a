/*
 * Supplies eleven made-up contacts in the shape of the endpoint's answer, a list under `data`.
 */
import { removeAccents } from '@/helpers/removeAccents'
import type { SiteContact } from './siteContactsApi'

const PEOPLE = [
  ['Ada', 'Lindqvist'],
  ['Bruno', 'Marchetti'],
  ['Chloé', 'Perrin'],
  ['Daniel', 'Okafor'],
  ['Eva', 'Hofmann'],
  ['Farid', 'Benali'],
  ['Grace', 'Whitlock'],
  ['Hugo', 'Sandoval'],
  ['Ines', 'Carvalho'],
  ['Jonas', 'Weber'],
  ['Reception', 'Reception'],
] as const

/**
 * The id ends in the person's position, counted from one, as three hex digits: index 10 gives
 * `00b`. Ids thus stay unique and equally long.
 */
const toContact = ([firstName, lastName]: (typeof PEOPLE)[number], index: number): SiteContact => ({
  contactId: `3c1f7a52-9be4-4d06-8a7f-5e20c4b1d${(index + 1).toString(16).padStart(3, '0')}`,
  firstName,
  lastName,
  email: removeAccents(`${firstName}.${lastName}@example.com`).toLowerCase(),
})

export const siteContacts = { data: PEOPLE.map(toContact) }
