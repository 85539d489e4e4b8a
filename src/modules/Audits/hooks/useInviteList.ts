import { useMemo } from 'react'
import type { ScreenQuery } from '@/helpers/screenQuery'
import { useGetAuditInvitesQuery, useGetLocalInvitesQuery } from '../api/auditsApi'
import type { AuditInvite } from '../types/audits'

const toSecond = (date: string) => Math.floor(Date.parse(date) / 1000) || 0

const byStateAndDate = (a: AuditInvite, b: AuditInvite) =>
  a.state - b.state || toSecond(a.dueDate) - toSecond(b.dueDate)

/** The invites of the server and those that only the device has: what is open first, then what is due first. */
export function useInviteList(): ScreenQuery<AuditInvite[]> & { isIncomplete: boolean } {
  const listed = useGetAuditInvitesQuery()
  const local = useGetLocalInvitesQuery()
  const isFetching = listed.isFetching || local.isFetching
  const hasFailed = listed.isError && !isFetching
  const isIncomplete = hasFailed && Boolean(local.data?.length)

  const invites = useMemo(
    () => [...(listed.data ?? []), ...(local.data ?? [])].toSorted(byStateAndDate),
    [listed.data, local.data],
  )
  const isThere = !isFetching && (listed.isSuccess || isIncomplete)
  return {
    currentData: isThere ? invites : undefined,
    isError: hasFailed,
    refetch: listed.refetch,
    isIncomplete,
  }
}
