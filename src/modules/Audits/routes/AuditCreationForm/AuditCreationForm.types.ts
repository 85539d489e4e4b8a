export interface AuditCreationFormValues {
  locationId: string
  /** Only filters the audits to choose from. */
  streamId: string
  auditId: string
  assetId?: string
  assetName?: string
  isJoint?: boolean
  jointAuditParticipants?: string
}
