import type { Label } from '@/helpers/hooks/useLabel'
import type { FacilityDataItem } from '../../api/api.types'

export interface FacilityCardProps {
  facility: FacilityDataItem
  /** The screen's own texts come first, then the shared ones. */
  label: Label
}
