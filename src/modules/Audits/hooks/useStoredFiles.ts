import { useEffectEvent, useLayoutEffect, useState } from 'react'
import { addPendingFile } from '@/components/molecules/Attachments/pendingFiles'
import { useLabel } from '@/helpers/hooks/useLabel'
import { logError } from '@/telemetry/logError'
import { toast } from '@/telemetry/toast'
import { toastLook } from '../helpers/toastLook'
import { type AuditResponseDraft, isFilled, readFiles } from '../offline/drafts'

/** Loads a draft's files into its form, field by field. Returns the fields that are still loading. */
export function useStoredFiles(
  inviteId: string,
  fields: string[],
  take: (files: AuditResponseDraft) => void,
) {
  const label = useLabel()
  const [unread, setUnread] = useState(fields)
  const takeFiles = useEffectEvent(take)
  const tellFailure = useEffectEvent((error: unknown) => {
    logError('The files kept on the device can’t be read', error)
    toast.error(label('Something went wrong, data not loaded'), toastLook)
  })

  // A layout effect: the submit button only waits for files that are already being loaded when it is pressed.
  useLayoutEffect(() => {
    let isOpen = true
    const load = async (field: string) => {
      try {
        const files = await readFiles(inviteId, field)
        if (isOpen && isFilled(files)) takeFiles({ [field]: files })
        return true
      } catch (error) {
        tellFailure(error)
        return false
      } finally {
        setUnread(others => others.filter(other => other !== field))
      }
    }
    const loadAll = async () => {
      let areAllLoaded = true
      for (const field of fields) if (isOpen && !(await load(field))) areAllLoaded = false
      return areAllLoaded
    }
    if (fields.length > 0) void addPendingFile(loadAll)
    return () => void (isOpen = false)
  }, [inviteId, fields])

  return unread
}
