import { useState } from 'react'
import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useSite } from '@/modules/Core/hooks/useSite'
import { modulePath } from '../config'
import { fromTodayOn, getNextNight } from '../helpers/stayDates'
import { toPlainNumber } from '../helpers/toPlainNumber'
import type { AccommodationRequestFormValues } from '../types/requestForm'

interface RequestDraft {
  values: AccommodationRequestFormValues
  /** The user's phone number while the request is for a guest, and vice versa. */
  otherPhoneNumber: string
  /** The form's initial phone number, if it is not the user's. */
  firstPhoneNumber: string
}

/** The input for a new request, shared by the module's pages. Another site starts with an empty one. */
export function useRequestDraft() {
  const site = useSite()?.id ?? ''
  const { mobile } = useLoginStatus().user
  const [openedAt] = useState(() => new Date())
  const { entries, change, restart, ...draft } = useKeptInput<RequestDraft>(modulePath, site)
  const { firstPhoneNumber } = entries

  const values: AccommodationRequestFormValues = entries.values ?? {
    site,
    isGuestRequest: false,
    guestFirstName: '',
    guestLastName: '',
    phoneNumber: firstPhoneNumber ?? toPlainNumber(mobile ?? ''),
    comment: '',
    dateFields: getNextNight(openedAt),
  }
  return {
    ...draft,
    values: { ...values, dateFields: fromTodayOn(values.dateFields) },
    otherPhoneNumber: entries.otherPhoneNumber ?? '',
    change,
    restart: () => restart(firstPhoneNumber === undefined ? {} : { firstPhoneNumber }),
    /** The next forms start without the user's phone number, as their requests may be for somebody else. */
    restartWithoutPhone: () => restart({ firstPhoneNumber: '' }),
  }
}
