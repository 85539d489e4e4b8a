import { gatewayPath } from '@/api/gatewayPath'
import { API_BASE_URL } from '@/config/settings'

export const endpoints = {
  getAuditInvites: '/v1/auditinvites',
  getLocations: '/v1/auditinvites/locations',
  getStreams: '/v1/auditinvites/streams',
  getAudits: '/v1/auditinvites/audits',
  getAssets: '/v1/auditinvites/assets',
  createAuditSurveyResponse: '/v1/auditinvites',
  createAudit: '/v1/auditinvites/auditinvite',
  createAndRespondAudit: '/v1/auditinvites/auditinvitewithresponse',
}

/** The path to read and change one invite. */
export const getInvitePath = (inviteId: string) => gatewayPath`/v1/auditinvites/${inviteId}`

/** The lists that offline work needs, besides the invites. */
export const referenceLists = [
  endpoints.getAudits,
  endpoints.getLocations,
  endpoints.getStreams,
  endpoints.getAssets,
]

/** The URL of a call, which is also the key of its stored answer. */
export const getAddress = (path: string) => API_BASE_URL + path
