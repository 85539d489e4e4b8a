/*
 * Picks the answer that this device holds for a survey that is no longer open, and returns it only
 * if its content differs from the response in the survey.
 */
import { toSurveyResponse } from './answerFields'
import { isSameAnswer } from './isSameAnswer'
import { type AuditResponseDraft, isEmptyDraft } from '../offline/drafts'
import { AuditStatus, type AuditSurvey, type AuditSurveyResponse } from '../types/Audits'

/** The user's own answer, if the server has closed the audit without it. */
export function findUnsentAnswer(
  survey: AuditSurvey,
  refused: AuditSurveyResponse | undefined,
  draft: AuditResponseDraft,
) {
  if (survey.state === AuditStatus.OPEN) return undefined
  // An empty draft must not be converted, as the payload would still contain '0' for each star
  // rating.
  const drafted = isEmptyDraft(draft) ? undefined : toSurveyResponse(survey, draft)
  // A refused answer comes first, then the survey's unsent one, then the draft.
  const own = refused ?? survey.unsentAnswer ?? drafted
  return own && !isSameAnswer(own.responses, survey.response?.responses) ? own : undefined
}
