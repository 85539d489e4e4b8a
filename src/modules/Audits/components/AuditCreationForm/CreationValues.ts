import type { UseFormReturn } from 'react-hook-form'
import type { Label } from '@/helpers/hooks/useLabel'

export interface CreationValues {
  locationId: string
  /** Only narrows the audits to choose from. */
  streamId: string
  auditId: string
  assetId?: string
  assetName?: string
  isJoint?: boolean
  jointAuditParticipants?: string
}

export interface CreationFormPart {
  form: UseFormReturn<CreationValues>
  /** The screen's text lookup. */
  label: Label
}
