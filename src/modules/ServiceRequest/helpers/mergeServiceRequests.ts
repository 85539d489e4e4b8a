import { getLocalServiceRequest, removeLocalServiceRequest } from '@/services/localServiceRequests'
import type { LocalServiceRequest, ServiceRequestItem } from '../types/serviceRequest'

const LONGEST_WAIT = 600

const secondsBetween = (from: string | number, to: string | number) =>
  Math.trunc((new Date(to).getTime() - new Date(from).getTime()) / 1000)

/** Whether the server's request was created so soon after the local one that both can be the same. */
function srTimeDiff(localTime: string, serverTime: string) {
  const seconds = secondsBetween(localTime, serverTime)
  return seconds > 0 && seconds < LONGEST_WAIT
}

const isSameRequest = (local: LocalServiceRequest, listed: ServiceRequestItem) =>
  (Boolean(local.correlationId) && local.correlationId === listed.correlationId) ||
  (local.title === listed.title && srTimeDiff(local.createdOn, listed.createdOn))

const isForgotten = ({ correlationId, createdOn }: LocalServiceRequest) =>
  !correlationId && secondsBetween(createdOn, Date.now()) > LONGEST_WAIT

/** Adds the local requests that the server doesn't list yet at the top, and deletes the others. */
export function mergeServiceRequests(listed: ServiceRequestItem[]): ServiceRequestItem[] {
  const waiting = getLocalServiceRequest<LocalServiceRequest>().filter(local => {
    const isListed = listed.some(request => isSameRequest(local, request))
    if (isListed || isForgotten(local)) removeLocalServiceRequest(local.id)
    return !isListed
  })
  return [...waiting, ...listed]
}
