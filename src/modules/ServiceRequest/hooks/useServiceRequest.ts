import { useState } from 'react'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { isNotFound } from '@/helpers/screenQuery'
import { useGetServiceRequestQuery, useGetServiceRequestsQuery } from '../api/serviceRequestApi'
import { isLocalId } from '../helpers/localServiceRequest'
import type { ServiceRequestDetails } from '../types/serviceRequest'

/**
 * Loads a request from the server, or takes a local one, which has few details, from the list. When the
 * server's own request replaces a local one in the list, the last result is kept: a page on which the user is
 * writing must not close.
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
