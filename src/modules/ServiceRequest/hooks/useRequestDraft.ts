import { useEffect, useSyncExternalStore } from 'react'
import { useUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { useAppSelector } from '@/store/hooks'
import { changeDraft, getDraft, listenToDraft, openDraft } from '../helpers/requestDraft'
import type { ServiceRequestForm } from '../types/serviceRequestForm'

const nothing: Partial<ServiceRequestForm> = {}

/** What the user has entered on the pages below `path`; it outlives their screens until the user leaves them. */
export function useRequestDraft(path: string) {
  const siteId = useAppSelector(state => state.Core.context.site?.id)
  const contactId = useAppSelector(state => state.Core.user.contactId)
  const owner = [path, siteId, contactId].join()
  const kept = useSyncExternalStore(listenToDraft, getDraft)
  useEffect(() => openDraft(owner, path), [owner, path])

  const draft = kept.owner === owner ? kept : undefined
  const entries = draft?.entries ?? nothing
  useUnsentInput(Object.keys(entries).length > 0)

  return {
    entries,
    isPlaceLocked: draft?.isPlaceLocked ?? false,
    readCode: draft?.readCode,
    isSending: draft?.isSending ?? false,
    handleChange: (fields: Partial<ServiceRequestForm>) =>
      changeDraft(owner, { entries: { ...getDraft().entries, ...fields } }),
    /** Fills in where an asset stands, for good. */
    lockPlace: (place: Partial<ServiceRequestForm>, readCode = getDraft().readCode) =>
      changeDraft(owner, { entries: { ...getDraft().entries, ...place }, isPlaceLocked: true, readCode }),
    setSending: (isSending: boolean) => changeDraft(owner, { isSending }),
    /** Starts anew, with the phone number that the user gave. */
    clearDraft: () => {
      const { phoneNumber } = getDraft().entries
      changeDraft(owner, { entries: phoneNumber === undefined ? {} : { phoneNumber }, isPlaceLocked: false })
    },
  }
}
