import { readItems } from '@/helpers/readItems'
import { bridge } from '@/native'
import { isSameAnswer } from '../helpers/isSameAnswer'
import { readKeptList } from '../offline/keptLists'
import { readLocalSurvey } from '../offline/localAudits'
import { getCurrentId } from '../offline/movedInvites'
import { removeArrivedDrafts } from '../offline/removeArrivedDrafts'
import { callServer, CallFailed, fetchInvites, type Send } from '../offline/server'
import {
  getRefusedKind,
  getShownChanges,
  isAnswered,
  readAnswer,
  readWaitingWork,
  type WaitingWork,
} from '../offline/waitingWork'
import { AuditStatus, type AuditInvite, type AuditQuestion, type AuditSurvey } from '../types/Audits'
import { endpoints, getInvitePath } from './endpoints'
import { preferServer } from './preferServer'

const NOT_FOUND = 404
const FORBIDDEN = 403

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

async function fetchSurvey(inviteId: string, send: Send, work: WaitingWork | undefined) {
  try {
    return toSurvey(await callServer(send, { url: getInvitePath(inviteId), method: 'GET' }), inviteId)
  } catch (error) {
    const { status } = error instanceof CallFailed ? error : {}
    // The audit may belong to somebody else by now: who has begun it can still read and delete their own answer.
    if (status !== NOT_FOUND && !(status === FORBIDDEN && work)) throw error
    const listed = await readLocalSurvey(inviteId)
    if (listed) return listed
    const answered = await readLocalSurvey(inviteId, work)
    if (!answered) throw error
    // A 403 may also come from something in between.
    if (status === FORBIDDEN && (await fetchInvites(send)).some(({ id }) => id === inviteId)) throw error
    return { ...answered, state: AuditStatus.CANCELLED, isRemoved: true }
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
async function withWaitingWork(survey: AuditSurvey, work: WaitingWork): Promise<AuditSurvey> {
  const changed = { ...survey, ...getShownChanges(work), refused: getRefusedKind(work) }
  const answer = work.answers[0] && (await readAnswer(work.answers[0].key))
  if (!answer) return changed
  const isTooLate =
    survey.state !== AuditStatus.OPEN && !isSameAnswer(survey.response?.responses, answer.responses)
  if (isTooLate) return { ...survey, unsentAnswer: answer }
  const response = { submitDate: answer.responseDate, responses: answer.responses }
  return { ...changed, response, state: isAnswered(work) ? AuditStatus.COMPLETED : changed.state }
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
    const newestQuestions = toQuestions(merged.questions)
    const begun = work?.survey?.questions
    return { ...merged, newestQuestions, questions: begun ? toQuestions(begun) : newestQuestions }
  }

  if (work?.creation || !bridge.network.isConnected()) {
    const survey = await readLocalSurvey(inviteId, work)
    if (!survey) throw new CallFailed()
    return complete(survey)
  }
  const survey = await preferServer(
    fetchSurvey(inviteId, send, work),
    () => readLocalSurvey(inviteId, work),
    async kept => showMeanwhile(await complete(kept)),
  )
  const answered = await withKeptAnswer(survey)
  await removeArrivedDrafts([{ id: inviteId, response: answered.response }], waiting)
  return complete(answered)
}
