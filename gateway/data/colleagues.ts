/*
 * Builds the list of people from two sources: the test users, with their real contact ids, and a
 * text of names from which ids and addresses are derived.
 */
import type { SiteContact } from '@/api/siteContactsApi'
import { removeAccents } from '@/helpers/removeAccents'
import { guidOf } from '../shared/guidOf.ts'
import { PEOPLE } from './accounts.ts'

/**
 * Split at a comma plus whitespace, so the line breaks count as separators too.
 */
const NAMES = `Amélie Fournier, Ana Kovač, Anders Lund, Beatriz Ramos, Bilal Aydin, Camille Roux, Carlos Medina,
Chiara Ricci, Daniela Fischer, David Cohen, Elif Demir, Élodie Garnier, Emil Nowak, Emmanuel Diallo, Fatima Haddad,
Felix Brandt, Giulia Conti, Hannah Schmidt, Ivan Petrov, Jin-woo Park, Karin Holm, Léa Marchand, Liam Doyle,
Lucía Ortega, Marek Dvořák, Mei Tanaka, Nadia Benhaddou, Olivier Blanc, Paula Santos, Quentin Meyer, Rosa Lombardi,
Sami Virtanen, Tom Whitaker, Yuki Mori, Zoé Lambert`

const toAddress = (name: string) => `${removeAccents(name).toLowerCase().replace(' ', '.')}@example.com`

function toContact(name: string): SiteContact {
  // Takes the first two words: "Jin-woo Park" gives "Jin-woo" and "Park". A third word would be
  // dropped here.
  const [firstName = '', lastName = ''] = name.split(' ')
  return { contactId: guidOf(`contact ${name}`), firstName, lastName, email: toAddress(name) }
}

/**
 * Copies four fields by name, which keeps passwords and other account data out of the contacts.
 */
const users = Object.values(PEOPLE).map(({ contactId, firstName, lastName, email }) => ({
  contactId,
  firstName,
  lastName,
  email,
}))

/** All people for whom a request can be raised, including the test users. */
export const COLLEAGUES: SiteContact[] = [...users, ...NAMES.split(/,\s+/).map(toContact)]
