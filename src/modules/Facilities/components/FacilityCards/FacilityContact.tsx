/*
 * Shows a card with links to mail or call a facility, or nothing if it has neither an address nor
 * a number.
 */
import { EmailIcon } from '@/assets/icons/legacy/EmailIcon'
import { Link } from '@/components/atoms/Link/Link'
import { TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { List } from '@/components/molecules/List/List'
import type { FacilityCardProps } from './facilityCardProps'

/**
 * The order here is the order of the rows.
 */
const CONTACTS = [
  { field: 'email', scheme: 'mailto' },
  { field: 'phone', scheme: 'tel' },
] as const

export function FacilityContact({ facility, label }: FacilityCardProps) {
  // Empty texts are falsy, so a facility with just the phone "123" gets one row, linked to
  // "tel:123".
  const rows = CONTACTS.filter(({ field }) => facility[field]).map(({ field, scheme }) => ({
    id: field,
    label: label(field, { textTransform: 'capitalize' }),
    value: <Link to={`${scheme}:${facility[field]}`}>{facility[field]}</Link>,
  }))
  if (rows.length === 0) return null
  return (
    <Card
      icon={{ icon: EmailIcon }}
      title={{ tag: TitleTag.H2, children: label('contact us', { textTransform: 'capitalize' }) }}
    >
      <List items={rows} />
    </Card>
  )
}
