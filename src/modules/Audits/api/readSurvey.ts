import { readItems } from '@/helpers/readItems'
import { bridge } from '@/native'
import { isSameAnswer } from '../helpers/isSameAnswer'
import { readKeptList } from '../offline/keptLists'
import { readLocalSurvey } from '../offline/localAudits'
import { getCurrentId } from '../offline/movedInvites'
import { callServer, CallFailed, type Send } from '../offline/server'
import {
  joinChanges,
  readAnswer,
  readWaitingWork,
  toInviteChanges,
  type WaitingWork,
} from '../offline/waitingWork'
import { AuditStatus, type AuditInvite, type AuditQuestion, type AuditSurvey } from '../types/Audits'
import { endpoints, getInvitePath } from './endpoints'
import { preferServer } from './preferServer'

const NOT_FOUND = 404

/**
 * A URL may have a word such as "locations" in place of the id: the server then sends a list, and the audit
 * counts as not found. An audit without questions is an incomplete answer.
 */
function toSurvey(answer: unknown, inviteId: string): AuditSurvey {
  const survey = answer as Partial<AuditSurvey> | null
  if (!survey?.auditId) throw new CallFailed(NOT_FOUND)
  if (!Array.isArray(survey.questions)) throw new CallFailed()
  return {
    ...survey,
    inviteId: survey.inviteId ?? inviteId,
    auditId: survey.auditId,
    auditName: survey.auditName ?? '',
    questions: survey.questions,
    state: survey.state ?? AuditStatus.OPEN,
  }
}

async function fetchSurvey(inviteId: string, send: Send) {
  try {
    return toSurvey(await callServer(send, { url: getInvitePath(inviteId), method: 'GET' }), inviteId)
  } catch (error) {
    const kept =
      error instanceof CallFailed && error.status === NOT_FOUND && (await readLocalSurvey(inviteId))
    if (kept) return kept
    throw error
  }
}

/** The server may send an audit as open although it has accepted an answer; the stored list contains that. */
async function withKeptAnswer(survey: AuditSurvey): Promise<AuditSurvey> {
  if (survey.state !== AuditStatus.OPEN) return survey
  const invites = await readKeptList<AuditInvite>(endpoints.getAuditInvites)
  const response = invites?.find(({ id }) => id === survey.inviteId)?.response
  return response?.responses?.length ? { ...survey, response, state: AuditStatus.COMPLETED } : survey
}

/** Applies the queued changes and answer. The files of the answer are those on the device. */
async function withWaitingWork(
  survey: AuditSurvey,
  { changes, answers, isRefused }: WaitingWork,
): Promise<AuditSurvey> {
  const changed = { ...survey, ...toInviteChanges(joinChanges(changes)) }
  const answer = answers[0] && (await readAnswer(answers[0].key))
  if (!answer) return changed
  const isTooLate =
    survey.state !== AuditStatus.OPEN && !isSameAnswer(survey.response?.responses, answer.responses)
  if (isTooLate) return { ...survey, unsentAnswer: answer }
  const response = { submitDate: answer.responseDate, responses: answer.responses }
  return { ...changed, response, ...(isRefused ? { isRefused } : { state: AuditStatus.COMPLETED }) }
}

/** Fills in missing values, removes duplicates, and sorts the questions. */
const toQuestions = (received: AuditQuestion[]) =>
  readItems(received)
    .map(question => ({
      ...question,
      text: question.text ?? '',
      choices: [...new Set(question.choices?.filter(Boolean))],
      order: question.order ?? 0,
    }))
    .toSorted((a, b) => a.order - b.order)

/** An invite with its questions. If it was created on this device and not sent yet, it is read from there. */
export async function readSurvey(
  id: string,
  send: Send,
  showMeanwhile: (kept: AuditSurvey) => void,
): Promise<AuditSurvey> {
  const [waiting, inviteId] = await Promise.all([readWaitingWork(), getCurrentId(id)])
  const work = waiting.get(inviteId)
  const complete = async (survey: AuditSurvey) => {
    const merged = work ? await withWaitingWork(survey, work) : survey
    return { ...merged, questions: toQuestions(merged.questions) }
  }

  if (work?.creation || !bridge.network.isConnected()) {
    const survey = await readLocalSurvey(inviteId, work)
    if (!survey) throw new CallFailed()
    return complete(survey)
  }
  const survey = await preferServer(
    fetchSurvey(inviteId, send),
    () => readLocalSurvey(inviteId),
    async kept => showMeanwhile(await complete(kept)),
  )
  return complete(await withKeptAnswer(survey))
}
