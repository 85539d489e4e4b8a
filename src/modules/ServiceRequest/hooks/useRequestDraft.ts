import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { useSite } from '@/modules/Core/hooks/useSite'
import type { ServiceRequestForm } from '../types/serviceRequestForm'

/** What the user has entered of a request on the pages below `path`; another site starts anew. */
export function useRequestDraft(path: string) {
  const draft = useKeptInput<ServiceRequestForm>(path, useSite()?.id)
  const { phoneNumber } = draft.entries
  const isNew = (fields: Partial<ServiceRequestForm>) =>
    Object.entries(fields).some(([name, value]) => value !== draft.entries[name as keyof ServiceRequestForm])
  return {
    ...draft,
    /** What is changed after the sending makes another request. */
    change: (fields: Partial<ServiceRequestForm>) =>
      draft.change(draft.entries.isSent && isNew(fields) ? { ...fields, isSent: false } : fields),
    /** The pages go on showing what was sent, until they are left. */
    markSent: () => {
      draft.change({ isSent: true })
      draft.release()
    },
    /** Starts anew, with the phone number that the user gave. */
    clearDraft: () => draft.restart(phoneNumber === undefined ? {} : { phoneNumber }),
  }
}
