/*
 * Builds the mocked list of contacts: six desks, some with gaps in their data, followed by
 * generated first-aid helpers. The rows are joined before they become contacts, so the ids number
 * the whole list.
 */
import type { Received } from '@/helpers/fillMissing'
import { removeAccents } from '@/helpers/removeAccents'
import type { DirectoryContact } from '../types/contacts'

type Row = [name: string, phone: string | null, email: string | null]

const DESKS: Row[] = [
  ['Reception', '+33 4 72 00 10 00', 'reception@example.com'],
  ['Food & Drink', '+33 4 72 00 10 12', 'food.drink@example.com'],
  ['R&D desk', null, 'rd+desk@example.com'],
  ['Post room', '+33 4 72 00 10 15', 'Ground floor, behind the lifts'],
  ['Lost property', null, null],
  ['Security, day and night', '+33 4 72 00 10 99', null],
]
const PEOPLE = [
  'Ada Lindqvist',
  'Bruno Marchetti',
  'Chloé Perrin',
  'Daniel Okafor',
  'Eva Hofmann',
  'Farid Benali',
  'Grace Whitlock',
  'Hugo Sandoval',
  'Ines Carvalho',
  'Jonas Weber',
  'Katarzyna Nowak',
  'Liam Byrne',
]
const FLOORS = ['first', 'second']

/**
 * Accents are removed before the name goes into an address: "Chloé Perrin" becomes "chloe.perrin".
 */
const simplify = (name: string) => removeAccents(name).toLowerCase().replaceAll(' ', '.')

const helpers = FLOORS.flatMap((floor, level) =>
  PEOPLE.map((name, index): Row => [
    `${name}, first aid, ${floor} floor`,
    `+33 4 72 00 1${level + 1} ${String(index + 10)}`,
    `${simplify(name)}.${level + 1}@example.com`,
  ]),
)

/**
 * Padding to three digits keeps each id at the length of a UUID; the first contact's ends in
 * "001".
 */
const toContact = ([name, phone, email]: Row, index: number): Received<DirectoryContact> => ({
  id: `b41f7a52-9be4-4d06-8a7f-5e20c4b1d${String(index + 1).padStart(3, '0')}`,
  name,
  phone,
  email,
})

/** Enough contacts for a list that has to be scrolled. */
export const contacts = { siteContacts: [...DESKS, ...helpers].map(toContact) }
