export interface AuditCreationFormValues {
  locationId: string
  /** Only narrows the audits to choose from. */
  streamId: string
  auditId: string
  assetId?: string
  assetName?: string
  isJoint?: boolean
  jointAuditParticipants?: string
}
