import { serviceRequestStatus } from '../../helpers/status'
import type { ServiceRequestItem } from '../../types/serviceRequest'

export interface TimelineStep {
  name: keyof typeof serviceRequestStatus
  /** Empty unless this is the request's current step. */
  date: string
  isProcessed: boolean
}

const steps = ['sent', 'received', 'inProgress', 'completed'] as const

/** The steps up to the current one are processed; none are if the status doesn't match a step exactly. */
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
