/*
 * Checks which links a contact offers, and in which order, with and without the possibility to
 * send messages.
 */
import { expect, test } from 'vitest'
import { getContactActions } from './getContactActions'

/**
 * The name "R&D desk" brings an ampersand into the subject; left unescaped, it would end that
 * parameter.
 */
const CALL = 'tel:+33 4 72'
const MAIL = 'mailto:rd+desk@example.com?subject=R%26D%20desk'
const MESSAGE = '/contacts/form?subject=R%26D%20desk'

test.each([
  [
    'a phone and an e-mail address',
    { phone: '+33 4 72', email: 'rd+desk@example.com' },
    [CALL, MAIL],
    [CALL, MAIL],
  ],
  ['a text in place of the address', { phone: '+33 4 72', email: 'Floor 2' }, [CALL, MESSAGE], [CALL]],
  ['neither', { phone: '', email: '' }, [MESSAGE], []],
])('a contact with %s', (_, ways, withMessages, withoutMessages) => {
  const contact = { id: 'a', name: 'R&D desk', ...ways }
  const linksOf = (canSendMessages: boolean) =>
    getContactActions(contact, canSendMessages).map(({ to }) => to)
  // Only the plus sign in "rd+desk" is expected in its escaped form, "rd%2Bdesk"; the one that
  // starts the phone number stays.
  expect(linksOf(true)).toEqual(withMessages.map(link => link.replace('rd+', 'rd%2B')))
  expect(linksOf(false)).toEqual(withoutMessages.map(link => link.replace('rd+', 'rd%2B')))
})
