/*
 * Passes the cards a facility and the lookup for their texts.
 */
import type { Label } from '@/helpers/hooks/useLabel'
import type { FacilityDataItem } from '../../api/api.types'

export interface FacilityCardProps {
  facility: FacilityDataItem
  label: Label
}
