import { useMemo } from 'react'
import type { ScreenQuery } from '@/helpers/screenQuery'
import { useGetAuditInvitesQuery, useGetLocalInvitesQuery } from '../api/auditsApi'
import type { AuditInvite } from '../types/Audits'

const toSecond = (date: string) => Math.floor(Date.parse(date) / 1000) || 0

const byStateAndDate = (a: AuditInvite, b: AuditInvite) =>
  a.state - b.state || toSecond(a.dueDate) - toSecond(b.dueDate)

interface InviteList extends ScreenQuery<AuditInvite[]> {
  /** Whether the server's invites are missing or out of date. */
  isIncomplete: boolean
}

/** The server's invites and those that only this device still has or has already, sorted by state and due date. */
export function useInviteList(): InviteList {
  const listed = useGetAuditInvitesQuery()
  const local = useGetLocalInvitesQuery()
  const invites = useMemo(() => {
    const known = listed.data ?? []
    const ids = new Set(known.map(({ id }) => id))
    return [...known, ...(local.data ?? []).filter(({ id }) => !ids.has(id))].toSorted(byStateAndDate)
  }, [listed.data, local.data])
  const isFetching = listed.isFetching || local.isFetching
  const isThere = !isFetching && (listed.data !== undefined || invites.length > 0)
  return {
    currentData: isThere ? invites : undefined,
    isError: listed.isError && !isFetching,
    refetch: listed.refetch,
    isIncomplete: isThere && listed.isError,
  }
}
