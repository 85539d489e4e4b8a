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

/** What a call of the audits is answered in the mock mode. */
export const findMockAnswer = (path: string) => answers[path] ?? answers[oneInvite]
