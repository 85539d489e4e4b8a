import { logError } from '@/telemetry/logError'
import { toSurveyResponse } from '../helpers/answerFields'
import { isSameAnswer } from '../helpers/isSameAnswer'
import type { AuditInvite } from '../types/Audits'
import { readDraft, removeDraft } from './drafts'
import { removeEntries, type WaitingWork } from './waitingWork'

/**
 * Removes drafts and refused answers that the server already has: only the word that they arrived got lost. The answers
 * also go from `waiting`.
 */
export async function removeArrivedDrafts(
  invites: Pick<AuditInvite, 'id' | 'response'>[],
  waiting: Map<string, WaitingWork>,
) {
  try {
    for (const { id, response } of invites) {
      const work = waiting.get(id)
      if (!work || !response?.responses) continue
      const { draft, answers } = work
      if (answers[0]?.isRefused && isSameAnswer(answers[0].data.responses, response.responses)) {
        await removeEntries(answers)
        work.answers = []
      }
      if (!draft) continue
      const { responses } = toSurveyResponse(draft.survey, await readDraft(id))
      if (isSameAnswer(responses, response.responses)) await removeDraft(id)
    }
  } catch (error) {
    logError('A draft could not be removed', error)
  }
}
