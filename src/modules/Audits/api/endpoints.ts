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

/** Where one invite is read and changed. */
export const getInvitePath = (inviteId: string) => gatewayPath`/v1/auditinvites/${inviteId}`

/** What offline work needs beside the invites. */
export const referenceLists = [
  endpoints.getAudits,
  endpoints.getLocations,
  endpoints.getStreams,
  endpoints.getAssets,
]

/** The address of a call, under which the device keeps its answer. */
export const getAddress = (path: string) => API_BASE_URL + path
