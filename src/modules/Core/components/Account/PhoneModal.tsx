import { useForm } from 'react-hook-form'
import { Form } from '@/components/atoms/Form/Form'
import { trimFormValues } from '@/components/atoms/Form/formHelpers'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { PhoneInput } from '@/components/atoms/Input/PhoneInput'
import { Modal } from '@/components/molecules/Modal/Modal'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { useFormChanges } from '@/helpers/hooks/useFormChanges'
import { useUpdateUserContextMutation } from '../../api/account/userContextApi'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

interface PhoneModalProps {
  /** The number entered so far; undefined while the dialog is closed. */
  mobile: string | undefined
  onChange: (mobile: string) => void
  onDismiss: () => void
}

function PhoneForm({ mobile, onChange, onDismiss }: PhoneModalProps) {
  const label = useCoreTranslation('AccountPage')
  const [updateUserContext, { isLoading, isError, reset }] = useUpdateUserContextMutation()
  const form = useForm({ mode: 'onChange', defaultValues: { mobile: mobile ?? '' } })
  const { control, formState, handleSubmit } = form
  useFormChanges(form, values => onChange(values.mobile))

  const submit = handleSubmit(async values => {
    const { error } = await updateUserContext(trimFormValues(values))
    if (!error) onDismiss()
  })
  return (
    <Modal
      isOpen={mobile !== undefined}
      title={label('Mobile phone')}
      onDismiss={onDismiss}
      footer={
        <SubmitButton
          fullWidth
          disabled={!formState.isValid}
          loading={isLoading}
          srOnlyText={label('Confirm mobile phone')}
          onClick={submit}
        >
          {label('confirm', { textTransform: 'capitalize' })}
        </SubmitButton>
      }
    >
      {isError && (
        <div className="mb-M">
          <SendingFailed onDismiss={reset} />
        </div>
      )}
      <Form onSubmit={submit}>
        <PhoneInput
          control={control}
          name="mobile"
          title={label('Mobile phone')}
          labelFunc={label}
          autocomplete="tel"
          required
          takesFocus
        />
      </Form>
    </Modal>
  )
}

/** The key resets the form whenever the dialog opens. */
export const PhoneModal = (props: PhoneModalProps) => (
  <PhoneForm key={`${props.mobile === undefined}`} {...props} />
)
