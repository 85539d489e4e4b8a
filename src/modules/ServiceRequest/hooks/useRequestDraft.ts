import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { useSite } from '@/modules/Core/hooks/useSite'
import type { ServiceRequestForm } from '../types/serviceRequestForm'

/** What the user has entered of a request on the pages below `path`; another site starts anew. */
export function useRequestDraft(path: string) {
  const draft = useKeptInput<ServiceRequestForm>(path, useSite()?.id)
  const { phoneNumber } = draft.entries
  return {
    ...draft,
    /** Starts anew, with the phone number that the user gave. */
    clearDraft: () => draft.restart(phoneNumber === undefined ? {} : { phoneNumber }),
  }
}
