/*
 * Shows the two required name fields of the guest. `CreateForm` leaves them out when users ask for
 * themselves, so that they cannot block its validation then.
 */
import type { Control } from 'react-hook-form'
import { getRequiredFieldRules } from '@/components/atoms/Form/formHelpers'
import { HookFormInput } from '@/components/atoms/Input/HookFormInput'
import type { Label } from '@/helpers/hooks/useLabel'
import type { AccommodationRequestFormValues } from '../../types/requestForm'
import styles from './CreateForm.module.css'

/**
 * `as const` keeps the names as literal types, which `control` needs to accept them as fields of
 * the form. `chooseRecipient` clears the same two fields by name.
 */
const NAMES = [
  { name: 'guestFirstName', key: 'Ref: Guest first name' },
  { name: 'guestLastName', key: 'Ref: Guest last name' },
] as const

interface GuestNamesProps {
  control: Control<AccommodationRequestFormValues>
  label: Label
}

export const GuestNames = ({ control, label }: GuestNamesProps) => (
  <div className={styles.names}>
    {NAMES.map(({ name, key }) => (
      <HookFormInput
        key={name}
        control={control}
        name={name}
        inputLabel={label(key)}
        maxlength={24}
        size={24}
        rules={getRequiredFieldRules(label(key), label)}
      />
    ))}
  </div>
)
