import { useState } from 'react'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { isNotFound } from '@/helpers/screenQuery'
import { useGetServiceRequestQuery, useGetServiceRequestsQuery } from '../api/serviceRequestApi'
import { isLocalId } from '../helpers/localServiceRequest'
import type { ServiceRequestDetails } from '../types/serviceRequest'

/**
 * One request: the server's, or one from the list that only this device knows and that has few of the details. Once
 * found it stays, also when the list loses it to the server's own, so that no page goes away under what a user writes.
 */
export function useServiceRequest(id: string) {
  const { user } = useLoginStatus()
  const isLocal = isLocalId(id)
  const details = useGetServiceRequestQuery({ id, emailId: user.email ?? '' }, { skip: isLocal })
  const list = useGetServiceRequestsQuery({}, { skip: !isLocal })
  const { isFetching, refetch } = isLocal ? list : details

  const found: ServiceRequestDetails | undefined = isLocal
    ? list.currentData?.find(request => request.id === id)
    : details.currentData
  const [last, setLast] = useState({ id, request: found })
  if (last.id !== id || (found && found !== last.request)) setLast({ id, request: found })

  const request = found ?? (last.id === id ? last.request : undefined)
  const isError = !request && !isFetching
  const isGone = isError && (isLocal ? list.isSuccess : isNotFound(details))
  return { isLocal, currentData: request, isError, isGone, refetch }
}
