/*
 * Checks the order and the labels of the people that a user can choose from.
 */
import { expect, test } from 'vitest'
import { formatPossibleAffectedPersonsList } from './affectedPerson'

const label = (key: string) => (key === 'Ref: you pronoun' ? '(you)' : key)

/**
 * The first name doubles as the id, so `contactId: 'Bea'` below picks out the user.
 */
const contact = (firstName: string, email = '') => ({
  contactId: firstName,
  firstName,
  lastName: 'Roux',
  email,
})

test('people to choose from stand in the order of their upper-cased letters, the user marked', () => {
  const contacts = [contact('Élodie'), contact('Zoé'), contact('Bea', 'bea@example.com'), contact('anna')]
  // "É" has a higher character code than "Z", so Élodie comes last, while upper-casing puts "anna"
  // before "Bea". Without an email address, the space after the name remains.
  expect(formatPossibleAffectedPersonsList(contacts, label, { contactId: 'Bea' })).toEqual([
    { value: 'anna', label: 'anna Roux ' },
    { value: 'Bea', label: 'Bea Roux (bea@example.com) (you)' },
    { value: 'Zoé', label: 'Zoé Roux ' },
    { value: 'Élodie', label: 'Élodie Roux ' },
  ])
})
