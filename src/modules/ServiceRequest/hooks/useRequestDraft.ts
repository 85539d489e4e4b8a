import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { isDeepEqual } from '@/helpers/isDeepEqual'
import { getInput } from '@/helpers/keptInput'
import { useSite } from '@/modules/Core/hooks/useSite'
import type { ServiceRequestForm } from '../types/serviceRequestForm'

/** The input for a new request on the pages below `path`. Another site starts with an empty one. */
export function useRequestDraft(path: string) {
  const draft = useKeptInput<ServiceRequestForm>(path, useSite()?.id)
  const { phoneNumber } = draft.entries
  const isNew = (fields: Partial<ServiceRequestForm>) =>
    !isDeepEqual({ ...draft.entries, ...fields }, draft.entries)
  return {
    ...draft,
    /** A change after the request has been sent makes it a new request. */
    change: (fields: Partial<ServiceRequestForm>) =>
      draft.change(draft.entries.isSent && isNew(fields) ? { ...fields, isSent: false } : fields),
    /** The pages keep showing the sent input until the user leaves them. */
    markSent: () => draft.restart({ ...getInput(path)?.entries, isSent: true }),
    /** Clears the input, except for the phone number. */
    clearDraft: () => draft.restart(phoneNumber === undefined ? {} : { phoneNumber }),
  }
}
