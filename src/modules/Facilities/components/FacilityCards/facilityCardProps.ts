import type { Label } from '@/helpers/hooks/useLabel'
import type { FacilityDataItem } from '../../api/api.types'

export interface FacilityCardProps {
  facility: FacilityDataItem
  /** Finds the texts of the surrounding screen, and the shared ones. */
  label: Label
}
