/*
 * Shows the description of a facility in a card, provided that it has opening hours too.
 */
import { InformationFillIcon } from '@/assets/icons/legacy/InformationFillIcon'
import { TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import styles from './FacilityCards.module.css'
import type { FacilityCardProps } from './facilityCardProps'

/**
 * Both conditions must hold; an empty description yields an empty text, for which React shows
 * nothing.
 */
export const FacilityDescription = ({ facility, label }: FacilityCardProps) =>
  facility.openingHours.length > 0 &&
  facility.description && (
    <Card
      icon={{ icon: InformationFillIcon }}
      title={{ tag: TitleTag.H2, children: label('More (as in: see more info)') }}
    >
      <p className={styles.description}>{facility.description}</p>
    </Card>
  )
