import { createMockAnswers } from '@/api/mockAnswer'
import { endpoints } from '../api/endpoints'

const oneInvite = 'one invite'

const answers = createMockAnswers(
  () => import('./bodies'),
  answer => ({
    [endpoints.getAuditInvites]: answer(200, 'auditInvites'),
    [endpoints.getLocations]: answer(200, 'locations'),
    [endpoints.getStreams]: answer(200, 'streams'),
    [endpoints.getAudits]: answer(200, 'audits'),
    [endpoints.getAssets]: answer(200, 'assets'),
    [endpoints.createAudit]: answer(200, 'createdAudit'),
    [endpoints.createAndRespondAudit]: answer(200, 'createdAudit'),
    [oneInvite]: answer(200, 'auditSurvey'),
  }),
)

/** The mock response for a path. Paths that are not in the table contain the id of an invite. */
export const findMockAnswer = (path: string) => answers[path] ?? answers[oneInvite]
