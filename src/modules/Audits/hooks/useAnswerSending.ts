import { useEffect, useRef } from 'react'
import { isAborted } from '@/api/isAborted'
import { isSessionEnd } from '@/api/isSessionEnd'
import { toastFailure } from '@/components/molecules/FailureToast/toastFailure'
import { history } from '@/helpers/history'
import type { Label } from '@/helpers/hooks/useLabel'
import { bridge } from '@/native'
import { hasQueuedAnswer } from '../api/answerAudit'
import { useCreateAuditSurveyResponseMutation, useSynchroniseMutation } from '../api/auditsApi'
import { getAuditPath } from '../helpers/getAuditPath'
import { toastLook } from '../helpers/toastLook'
import type { AuditSurveyResponse } from '../types/Audits'

/** Sends answers. A user who has left the audit, or was thanked too early, hears of a failure wherever they are. */
export function useAnswerSending(id: string, label: Label) {
  const [sendAnswer, sending] = useCreateAuditSurveyResponseMutation()
  const [synchronise] = useSynchroniseMutation()
  /** Another visit to the same audit doesn't know of this one's failure. */
  const isOpen = useRef(false)
  useEffect(() => {
    isOpen.current = true
    return () => void (isOpen.current = false)
  }, [])

  function tellFailure({ auditName }: AuditSurveyResponse, error?: object) {
    if (isAborted(error) || isSessionEnd(error)) return
    toastFailure({
      title: label('Something went wrong'),
      text: auditName,
      action: {
        text: label('Ref: Page title'),
        onClick: () => history.push(getAuditPath(id), { visit: crypto.randomUUID() }),
      },
      ...toastLook,
      autoClose: false,
    })
  }

  /** An answer to an audit that was created without a connection waits for a run that sends both. */
  async function sendQueued(answer: AuditSurveyResponse) {
    if (!bridge.network.isConnected() || !(await hasQueuedAnswer(id))) return
    const { error } = await synchronise()
    if (await hasQueuedAnswer(id)) tellFailure(answer, error)
  }

  /** Calls `onSent` once the answer has arrived or is queued. */
  async function send(answer: AuditSurveyResponse, onSent: () => Promise<void>) {
    const { error } = await sendAnswer(answer)
    if (!error) {
      await onSent()
      await sendQueued(answer)
    } else if (!isOpen.current) tellFailure(answer, error)
  }
  return { send, sending }
}
