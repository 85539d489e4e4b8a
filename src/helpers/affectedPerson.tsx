import type { ReactNode } from 'react'
import type { SiteContact } from '@/api/siteContactsApi'
import type { Label } from './hooks/useLabel'

/** A choice of the person whom a request is for; the value is the contact's id. */
export interface AffectedPersonOption {
  value: string
  label: string
}

const getNameAndEmail = (firstName = '', lastName = '', email = '') =>
  `${firstName} ${lastName}${email && ` (${email})`} `

/** "Emma Laurent (emma@example.com) (you)", on screen or as plain text. */
export function renderAffectedPersonName(
  firstName: string | undefined,
  lastName: string | undefined,
  email: string | undefined,
  label: Label,
  isCurrentUser: boolean,
  asText: true,
): string
export function renderAffectedPersonName(
  firstName: string | undefined,
  lastName: string | undefined,
  email: string | undefined,
  label: Label,
  isCurrentUser: boolean,
): ReactNode
export function renderAffectedPersonName(
  firstName: string | undefined,
  lastName: string | undefined,
  email: string | undefined,
  label: Label,
  isCurrentUser: boolean,
  asText = false,
) {
  const name = getNameAndEmail(firstName, lastName, email)
  const pronoun = isCurrentUser ? label('Ref: you pronoun') : ''
  if (asText) return name + pronoun
  return (
    <>
      {name}
      {pronoun && <span className="colorPrimaryBlueLight">{pronoun}</span>}
    </>
  )
}

const compareCodes = (one: string, other: string) => Number(one > other) - Number(one < other)

/** The contacts as choices, sorted by their upper-cased labels. */
export const formatPossibleAffectedPersonsList = (
  contacts: SiteContact[] = [],
  label: Label,
  currentUser: { contactId?: string },
): AffectedPersonOption[] =>
  contacts
    .map(({ contactId, firstName, lastName, email }) => ({
      value: contactId,
      label: renderAffectedPersonName(
        firstName,
        lastName,
        email,
        label,
        contactId === currentUser.contactId,
        true,
      ),
    }))
    .toSorted((one, other) => compareCodes(one.label.toUpperCase(), other.label.toUpperCase()))
