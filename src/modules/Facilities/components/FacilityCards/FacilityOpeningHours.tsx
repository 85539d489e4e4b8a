/*
 * Shows the opening hours of a facility as rows of weekdays and times.
 */
import { TimeIcon } from '@/assets/icons/legacy/TimeIcon'
import { TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { List } from '@/components/molecules/List/List'
import { toOpeningHoursRows } from '../../helpers/toOpeningHoursRows'
import type { FacilityCardProps } from './facilityCardProps'

/**
 * The comparison matters: React would print a bare length of 0, whereas it shows nothing for
 * false.
 */
export const FacilityOpeningHours = ({ facility, label }: FacilityCardProps) =>
  facility.openingHours.length > 0 && (
    <Card icon={{ icon: TimeIcon }} title={{ tag: TitleTag.H2, children: label('opening hours') }}>
      <List items={toOpeningHoursRows(facility.openingHours, label)} />
    </Card>
  )
