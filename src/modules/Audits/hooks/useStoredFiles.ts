import { useEffectEvent, useLayoutEffect, useState } from 'react'
import { workOnFile } from '@/components/molecules/Attachments/filesAtWork'
import { useLabel } from '@/helpers/hooks/useLabel'
import { logError } from '@/telemetry/logError'
import { toast } from '@/telemetry/toast'
import { toastLook } from '../helpers/toastLook'
import { type AuditResponseDraft, isFilled, readFiles } from '../offline/drafts'

/** Brings a draft's files into its form, field by field; returns the fields that still wait for theirs. */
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

  // Begins before anything can be pressed, since an answer waits only for files that are at work.
  useLayoutEffect(() => {
    let isOpen = true
    const bring = async (field: string) => {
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
    const bringAll = async () => {
      let areAllThere = true
      for (const field of fields) if (isOpen && !(await bring(field))) areAllThere = false
      return areAllThere
    }
    if (fields.length > 0) void workOnFile(bringAll)
    return () => void (isOpen = false)
  }, [inviteId, fields])

  return unread
}
