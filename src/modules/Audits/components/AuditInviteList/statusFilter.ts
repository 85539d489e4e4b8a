/*
 * Builds the list page's dropdown that filters audits by status. The options hold the status as
 * text, and `apply` returns the ids of the matching invites.
 */
import { FilterDisplayType, type FilterDefinition } from '@/components/templates/ListPage/types'
import type { Label } from '@/helpers/hooks/useLabel'
import { AuditStatus, type AuditInvite } from '../../types/audits'

const ALL = 'all'

const OPTIONS = [
  { value: ALL, key: 'Ref: Search all audits' },
  { value: String(AuditStatus.OPEN), key: 'Ref: Search active audits' },
  { value: String(AuditStatus.COMPLETED), key: 'Ref: Search completed audits' },
  { value: String(AuditStatus.CANCELLED), key: 'Ref: Search canceled audits' },
]

export const createStatusFilter = (invites: AuditInvite[], label: Label): FilterDefinition => ({
  id: 'filter_audit_status',
  displayType: FilterDisplayType.DROPDOWN,
  multiple: false,
  options: OPTIONS.map(({ value, key }) => ({ value, label: label(key), default: value === ALL })),
  // Only the first chosen value counts. An empty selection falls back to "all", which returns
  // every id.
  apply: ([status = ALL]) =>
    invites.filter(({ state }) => status === ALL || String(state) === status).map(({ id }) => id),
})
