import { useMemo } from 'react'
import type { ScreenQuery } from '@/helpers/screenQuery'
import { useGetAuditInvitesQuery, useGetLocalInvitesQuery } from '../api/auditsApi'
import type { AuditInvite } from '../types/Audits'

const toSecond = (date: string) => Math.floor(Date.parse(date) / 1000) || 0

const byStateAndDate = (a: AuditInvite, b: AuditInvite) =>
  a.state - b.state || toSecond(a.dueDate) - toSecond(b.dueDate)

interface InviteList extends ScreenQuery<AuditInvite[]> {
  /** The server's part did not come, or is that of an earlier time. */
  isIncomplete: boolean
}

/** The invites of the server and those that only the device has: what is open first, then what is due first. */
export function useInviteList(): InviteList {
  const listed = useGetAuditInvitesQuery()
  const local = useGetLocalInvitesQuery()
  const invites = useMemo(
    () => [...(listed.data ?? []), ...(local.data ?? [])].toSorted(byStateAndDate),
    [listed.data, local.data],
  )
  const isFetching = listed.isFetching || local.isFetching
  const isThere = !isFetching && (listed.data !== undefined || invites.length > 0)
  return {
    currentData: isThere ? invites : undefined,
    isError: listed.isError && !isFetching,
    refetch: listed.refetch,
    isIncomplete: isThere && listed.isError,
  }
}
