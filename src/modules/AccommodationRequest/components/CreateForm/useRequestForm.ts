import { useForm, useWatch } from 'react-hook-form'
import { useFormChanges } from '@/helpers/hooks/useFormChanges'
import { useRequestDraft } from '../../hooks/useRequestDraft'
import type { AccommodationRequestFormValues, StayDates } from '../../types/requestForm'

/** Every change is copied to the draft at once. */
export function useRequestForm() {
  const { values, otherPhoneNumber, change, restart, isHeld } = useRequestDraft()
  const form = useForm<AccommodationRequestFormValues>({ mode: 'all', defaultValues: values })
  const { control, getValues, setValue, resetField } = form
  const [isForGuest, dates] = useWatch({ control, name: ['isGuestRequest', 'dateFields'] })
  useFormChanges(form, () => change({ values: getValues() }))

  /** Updates the draft itself, as `DateTime` may report a time after the form has unmounted. */
  const changeDates = (changed: StayDates) => {
    setValue('dateFields', changed)
    change({ values: getValues() })
  }

  /** The user and the guest each have a phone number, which comes back when they are chosen again. */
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
