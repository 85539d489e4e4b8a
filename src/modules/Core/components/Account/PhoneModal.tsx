import { useForm } from 'react-hook-form'
import { Form } from '@/components/atoms/Form/Form'
import { trimFormValues } from '@/components/atoms/Form/formHelpers'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { PhoneInput } from '@/components/atoms/Input/PhoneInput'
import { Modal } from '@/components/molecules/Modal/Modal'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { useUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { useUpdateUserContextMutation } from '../../api/account/userContextApi'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

interface PhoneModalProps {
  isOpen: boolean
  mobile?: string | null
  onDismiss: () => void
}

function PhoneForm({ isOpen, mobile, onDismiss }: PhoneModalProps) {
  const label = useCoreTranslation('AccountPage')
  const [updateUserContext, { isLoading, isError, reset }] = useUpdateUserContextMutation()
  const { control, formState, handleSubmit } = useForm({
    mode: 'onChange',
    defaultValues: { mobile: mobile ?? '' },
  })
  useUnsentInput(formState.isDirty)

  const submit = handleSubmit(async values => {
    const { error } = await updateUserContext(trimFormValues(values))
    if (!error) onDismiss()
  })
  return (
    <Modal
      isOpen={isOpen}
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
        />
      </Form>
    </Modal>
  )
}

/** Changes the phone number; each opening starts from the number that the account has. */
export const PhoneModal = (props: PhoneModalProps) => <PhoneForm key={`${props.isOpen}`} {...props} />
