import { useEffect, useState } from 'react'
import type { UseFormReturn } from 'react-hook-form'
import { afterFiles } from '@/components/molecules/Attachments/filesAtWork'
import { useFormChanges } from '@/helpers/hooks/useFormChanges'
import { useLabel } from '@/helpers/hooks/useLabel'
import { useUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { bridge } from '@/native'
import { logError } from '@/telemetry/logError'
import { toast } from '@/telemetry/toast'
import { toastLook } from '../helpers/toastLook'
import { type AuditResponseDraft, readDraft } from '../offline/drafts'
import { DraftWriter } from '../offline/DraftWriter'
import { hearOtherTabs } from '../offline/otherTabs'

/** What the user had entered into an audit before; nothing while it is read, and an empty form where that fails. */
export function useStoredDraft(inviteId: string) {
  const [draft, setDraft] = useState<AuditResponseDraft>()
  useEffect(() => {
    readDraft(inviteId).then(setDraft, (error: unknown) => {
      logError('The answers kept on the device can’t be read', error)
      setDraft({})
    })
  }, [inviteId])
  return draft
}

/** Keeps what the user changes in the form; returns what ends that once the answers have been sent. */
export function useDraftKeeping(inviteId: string, form: UseFormReturn<AuditResponseDraft>) {
  const label = useLabel()
  const { getValues, setValue } = form
  const [hasChanged, setHasChanged] = useState(false)
  const [writer] = useState(() => {
    const look = { ...toastLook, toastId: 'audit-draft-error-toast' }
    return new DraftWriter(inviteId, getValues(), () => toast.error(label('Something went wrong'), look))
  })

  useFormChanges(form, values => {
    setHasChanged(true)
    writer.write({ ...values })
  })
  useEffect(() => bridge.app.onPause(writer.writeNewest), [writer])
  useEffect(
    () =>
      hearOtherTabs(inviteId, changes => {
        writer.takeOver(changes)
        for (const [field, value] of Object.entries(changes)) setValue(field, value)
      }),
    [inviteId, writer, setValue],
  )
  // A photo that is still being made smaller when the page is left belongs to the draft too.
  useEffect(() => () => afterFiles(() => writer.write({ ...getValues() })), [writer, getValues])
  useUnsentInput(hasChanged)
  return () => writer.end()
}
