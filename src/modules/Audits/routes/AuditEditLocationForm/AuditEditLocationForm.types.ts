/**
 * The place fields' values; an empty string means none.
 */
export interface AuditEditLocationFormValues {
  locationId: string
  assetId: string
  assetName: string
}
