import { type Control, type FieldValues, useFormState } from 'react-hook-form'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'

interface FormErrorsProps<Values extends FieldValues> {
  control: Control<Values>
  title: string
}

/** Shown while the form has errors. Once dismissed, it stays away until they have been corrected. */
export function FormErrors<Values extends FieldValues>({ control, title }: FormErrorsProps<Values>) {
  const { errors } = useFormState({ control })
  if (Object.keys(errors).length === 0) return null
  return <Notification look={NotificationLook.ERROR} title={title} dismissable />
}
