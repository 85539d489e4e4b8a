/*
 * Builds the display name of a contact from name, e-mail and a "you" pronoun, for the screen and
 * for select options. Both forms share one text builder, so an option reads like the rendered
 * name. The list passes each contact through the plain-text form and then sorts by that finished
 * text.
 */
import type { ReactNode } from 'react'
import type { SiteContact } from '@/api/siteContactsApi'
import type { Label } from './hooks/useLabel'

/** An option of a select for the affected person. The value is the contact's id. */
export interface AffectedPersonOption {
  value: string
  label: string
}

const getNameAndEmail = (firstName = '', lastName = '', email = '') =>
  `${[firstName, lastName].filter(Boolean).join(' ')}${email && ` (${email})`} `

/**
 * Both overloads spread this tuple, so its order is the order of the arguments.
 */
type Person = [
  firstName: string | undefined,
  lastName: string | undefined,
  email: string | undefined,
  label: Label,
  isCurrentUser: boolean,
]

/** "Emma Laurent (emma@example.com) (you)", on screen or as plain text. */
export function renderAffectedPersonName(...person: [...Person, asText: true]): string
export function renderAffectedPersonName(...person: Person): ReactNode
export function renderAffectedPersonName(
  ...[firstName, lastName, email, label, isCurrentUser, asText]: [...Person, asText?: true]
) {
  const name = getNameAndEmail(firstName, lastName, email)
  const pronoun = isCurrentUser ? label('Ref: you pronoun') : ''
  if (asText) return name + pronoun
  return (
    <>
      <span>{name}</span>
      {pronoun && <span className="colorPrimaryBlueLight">{pronoun}</span>}
    </>
  )
}

/**
 * Gives 1, -1 or 0 by character codes, not by a language's alphabet: "Z" comes before "É". Callers
 * upper-case both sides, so that "anna" still precedes "Bert".
 */
const compareCodes = (one: string, other: string) => Number(one > other) - Number(one < other)

/** The contacts as options of a select, sorted by label. */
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
