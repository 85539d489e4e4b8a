/*
 * Supplies the search settings and the status dropdown for a list of invites. The filter holds on
 * to the invites it was created with and answers a selection with the ids of those that match, so
 * it has to be created anew when the list or the label function changes.
 */
import { useMemo } from 'react'
import { FilterDisplayType, type FilterDefinition } from '@/components/atoms/Filters/types'
import type { Label } from '@/helpers/hooks/useLabel'
import { AuditInviteState } from '../routes/AuditInviteList/AuditInviteList.types'
import type { AuditInvite } from '../types/Audits'

const ALL = AuditInviteState.All

const OPTIONS = [
  { state: ALL, key: 'Ref: Search all audits' },
  { state: AuditInviteState.Open, key: 'Ref: Search active audits' },
  { state: AuditInviteState.Completed, key: 'Ref: Search completed audits' },
  { state: AuditInviteState.Canceled, key: 'Ref: Search canceled audits' },
]

/**
 * Defined outside the hook, so every render returns the same object.
 */
const search = { searchableKeys: ['auditName'] }

const createStatusFilter = (label: Label, invites: AuditInvite[]): FilterDefinition => ({
  id: 'filter_audit_status',
  displayType: FilterDisplayType.DROPDOWN,
  multiple: false,
  options: OPTIONS.map(({ state, key }) => ({
    value: String(state),
    label: label(key),
    default: state === ALL,
  })),
  // Only the first selected value counts, and no selection means all. States are compared as
  // strings because the options' values are strings.
  apply: ([status = ALL]) =>
    invites.filter(({ state }) => status === ALL || String(state) === status).map(({ id }) => id),
})

export function useListFilter({ label, data }: { label: Label; data: AuditInvite[] }) {
  const filter = useMemo(() => ({ filters: [createStatusFilter(label, data)] }), [label, data])
  return { search, filter }
}
