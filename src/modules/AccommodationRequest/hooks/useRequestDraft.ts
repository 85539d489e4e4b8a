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
  /** The user's number while the request is for a guest, and the other way round. */
  otherPhoneNumber: string
  /** The number that a form starts with, where it is not the user's. */
  firstPhoneNumber: string
}

/** The request that the user is about to make. It is one for all pages of the module; another site starts anew. */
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
    /** From now on forms start without the user's number, since the next request may be for anybody. */
    restartWithoutPhone: () => restart({ firstPhoneNumber: '' }),
  }
}
