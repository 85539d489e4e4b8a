import { logError } from '@/telemetry/logError'
import { toSurveyResponse } from '../helpers/answerFields'
import { isSameAnswer } from '../helpers/isSameAnswer'
import type { AuditInvite } from '../types/Audits'
import { readDraft, removeDraft } from './drafts'
import type { WaitingWork } from './waitingWork'

/** Removes drafts that the server already has as answers: only the word that they arrived got lost. */
export async function removeArrivedDrafts(
  invites: Pick<AuditInvite, 'id' | 'response'>[],
  waiting: Map<string, WaitingWork>,
) {
  try {
    for (const { id, response } of invites) {
      const draft = waiting.get(id)?.draft
      if (!draft || !response?.responses) continue
      const { responses } = toSurveyResponse(draft.survey, await readDraft(id))
      if (isSameAnswer(responses, response.responses)) await removeDraft(id)
    }
  } catch (error) {
    logError('A draft could not be removed', error)
  }
}
