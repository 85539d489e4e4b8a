import { serviceRequestStatus } from '../../helpers/status'
import type { ServiceRequestItem } from '../../types/serviceRequest'

export interface TimelineStep {
  name: keyof typeof serviceRequestStatus
  /** Empty unless the request stands at this step. */
  date: string
  isProcessed: boolean
}

const steps = ['sent', 'received', 'inProgress', 'completed'] as const

/** How far the request has come; a status that is no step, to the letter, leaves all of them open. */
export function generateTimeline({
  currentStatus,
  createdOn,
  modifiedOn,
}: Pick<ServiceRequestItem, 'currentStatus' | 'createdOn' | 'modifiedOn'>): TimelineStep[] {
  const reached = steps.findIndex(step => serviceRequestStatus[step] === currentStatus)
  const dates = {
    sent: createdOn,
    received: createdOn,
    inProgress: modifiedOn || createdOn,
    completed: modifiedOn,
  }
  return steps.map((name, index) => ({
    name,
    date: index === reached ? dates[name] : '',
    isProcessed: index <= reached,
  }))
}
