import { getDetailsSectionsConfiguration } from '../../config'
import { isLocalServiceRequest } from '../../helpers/localServiceRequest'
import { getDisplayStatus, SERVICE_REQUEST_STATUS } from '../../helpers/status'
import type { ServiceRequestItem } from '../../types/serviceRequest'

type RequestAction = 'feedbackSent' | 'feedback' | 'updateUs'

/** The action that is available in the request's status. The server must know the request for it. */
export function getRequestAction(
  request: ServiceRequestItem,
  sections = getDetailsSectionsConfiguration(),
): RequestAction | undefined {
  if (getDisplayStatus(request.currentStatus) === SERVICE_REQUEST_STATUS.CLOSED) {
    if (request.isFeedbackSubmitted) return 'feedbackSent'
    return sections.feedback ? 'feedback' : undefined
  }
  return sections.updateUs && !isLocalServiceRequest(request) ? 'updateUs' : undefined
}
