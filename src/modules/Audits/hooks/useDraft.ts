import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import type { UseFormReturn } from 'react-hook-form'
import { afterPendingFiles } from '@/components/molecules/Attachments/pendingFiles'
import { useFormChanges } from '@/helpers/hooks/useFormChanges'
import { useLabel } from '@/helpers/hooks/useLabel'
import { useUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { bridge } from '@/native'
import { logError } from '@/telemetry/logError'
import { toast } from '@/telemetry/toast'
import { toastLook } from '../helpers/toastLook'
import { type AuditResponseDraft, readDraft, readDraftTexts, type StoredDraft } from '../offline/drafts'
import { DraftWriter } from '../offline/DraftWriter'
import { hearOtherTabs } from '../offline/otherTabs'
import type { AuditSurvey } from '../types/Audits'
import { useStoredFiles } from './useStoredFiles'

/**
 * The stored draft of an answer: undefined while it is read, and empty if that fails. With `isWhole` this
 * includes its files; otherwise the form loads them later.
 */
export function useStoredDraft(inviteId: string, isWhole: boolean) {
  const [draft, setDraft] = useState<StoredDraft>()
  useEffect(() => {
    const reading = isWhole
      ? readDraft(inviteId).then(values => ({ values, unread: [] }))
      : readDraftTexts(inviteId)
    reading.then(setDraft, (error: unknown) => {
      logError('The answers kept on the device can’t be read', error)
      setDraft({ values: {}, unread: [] })
    })
  }, [inviteId, isWhole])
  return isWhole && draft?.unread.length ? undefined : draft
}

interface DraftForm {
  /** The id in the URL, which may be a former local one. */
  id: string
  survey: AuditSurvey
  draft: StoredDraft
  /** Called when the user changes the form. */
  onChange: () => void
}

/** Stores every change of the form. */
export function useDraftKeeping(
  form: UseFormReturn<AuditResponseDraft>,
  { id: inviteId, survey, draft, onChange }: DraftForm,
) {
  const label = useLabel()
  const { getValues, setValue } = form
  const [hasChanged, setHasChanged] = useState(false)
  const [writer] = useState(() => {
    const look = { ...toastLook, toastId: 'audit-draft-error-toast' }
    return new DraftWriter(inviteId, draft, () => toast.error(label('Something went wrong'), look))
  })

  const takeOver = useCallback(
    (changes: AuditResponseDraft) => {
      writer.takeOver(changes)
      for (const [field, value] of Object.entries(changes)) setValue(field, value)
    },
    [writer, setValue],
  )

  useFormChanges(form, values => {
    if (!writer.has(values)) {
      setHasChanged(true)
      onChange()
    }
    writer.write({ values: { ...values }, survey })
  })
  useEffect(() => bridge.app.onPause(writer.writeNewest), [writer])
  useEffect(
    () => hearOtherTabs(inviteId, ({ changes }) => (changes ? takeOver(changes) : writer.startAnew())),
    [inviteId, takeOver, writer],
  )
  // Photos that are still being compressed when the user leaves the page belong to the draft, too.
  const writeLast = useEffectEvent(() =>
    afterPendingFiles(() => writer.write({ values: { ...getValues() }, survey })),
  )
  useEffect(() => () => writeLast(), [])
  useUnsentInput(hasChanged)
  return {
    /** The fields whose files are still being read. */
    unread: useStoredFiles(inviteId, draft.unread, takeOver),
    /** To be called when the user goes on with new questions. */
    keepQuestions: (newest: AuditSurvey) =>
      writer.write({ values: { ...getValues() }, survey: newest }, true),
    /** To be called when the answer has been sent. */
    endDraft: () => writer.end(),
  }
}
