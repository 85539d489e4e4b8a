import { useForm, useWatch } from 'react-hook-form'
import { useFormChanges } from '@/helpers/hooks/useFormChanges'
import { useRequestDraft } from '../../hooks/useRequestDraft'
import type { AccommodationRequestFormValues, StayDates } from '../../types/requestForm'

/** The form of a new request; what is entered goes into the draft at once. */
export function useRequestForm() {
  const { values, otherPhoneNumber, change, restart, isHeld } = useRequestDraft()
  const form = useForm<AccommodationRequestFormValues>({ mode: 'all', defaultValues: values })
  const { control, getValues, setValue, resetField } = form
  const [isForGuest, dates] = useWatch({ control, name: ['isGuestRequest', 'dateFields'] })
  useFormChanges(form, () => change({ values: getValues() }))

  /** Also when the form has just been left: a time arrives a moment after it was picked. */
  const changeDates = (changed: StayDates) => {
    setValue('dateFields', changed)
    change({ values: getValues() })
  }

  /** Each has a phone number of their own. */
  const chooseRecipient = (isGuest: boolean) => {
    if (isGuest === isForGuest) return
    change({ otherPhoneNumber: getValues('phoneNumber') })
    resetField('phoneNumber', { defaultValue: otherPhoneNumber })
    resetField('guestFirstName', { defaultValue: '' })
    resetField('guestLastName', { defaultValue: '' })
    setValue('isGuestRequest', isGuest)
  }

  return { ...form, isForGuest, dates, isHeld, restart, changeDates, chooseRecipient }
}
