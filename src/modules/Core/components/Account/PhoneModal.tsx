/*
 * Asks for the user's phone number in a dialog and saves it to their account. The number typed so
 * far lives in the `input` that the parent passes in, not in this component: each form change goes
 * through `useFormChanges` to `input.change`, and the presence of `mobile` there opens the dialog.
 * Confirming trims the values and sends them through `useKeptSending`. Dismissing calls
 * `input.restart`, so the same kept entries decide both opening and closing.
 */
import { useForm } from 'react-hook-form'
import { Form } from '@/components/atoms/Form/Form'
import { trimFormValues } from '@/components/atoms/Form/formHelpers'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { PhoneInput } from '@/components/atoms/Input/PhoneInput'
import { Modal } from '@/components/molecules/Modal/Modal'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { useFormChanges } from '@/helpers/hooks/useFormChanges'
import type { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { useKeptSending } from '@/helpers/hooks/useKeptSending'
import { getInput } from '@/helpers/keptInput'
import { useUpdateUserContextMutation } from '../../api/account/userContextApi'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

/** `mobile` is the number entered so far. The dialog is open while there is one. */
type PhoneEntries = { mobile: string }

interface PhoneModalProps {
  input: ReturnType<typeof useKeptInput<PhoneEntries>>
}

/**
 * Reads the kept input at the moment of the call instead of from props, so a callback created in
 * an earlier render still gets the present state. With no kept input for the account page the
 * fallback `{}` gives false.
 */
const isOpen = () => 'mobile' in (getInput(pagePaths.Account)?.entries ?? {})

function PhoneForm({ input }: PhoneModalProps) {
  const label = useCoreTranslation('AccountPage')
  const { mobile } = input.entries
  const [updateUserContext] = useUpdateUserContextMutation()
  // The defaults count only when the form mounts. The key in `PhoneModal` is "true" while closed
  // and "false" while open, so opening mounts a form with the kept number, and typing from "06" to
  // "061" leaves the key alone and the form in place.
  const form = useForm({ mode: 'onChange', defaultValues: { mobile: mobile ?? '' } })
  const { control, formState, handleSubmit } = form
  useFormChanges(form, input.change)

  // An open account page is not enough for this sending: the dialog must be open too, so
  // `isOnPages` is narrowed by `isOpen`.
  const { sendKept, isSending, hasFailed, dismissFailure } = useKeptSending(
    { ...input, isOnPages: () => input.isOnPages() && isOpen() },
    {
      // `restart` closes the dialog.
      show: () => {},
      failureText: label('Something went wrong'),
    },
  )
  // `handleSubmit` calls the sender only if the fields pass validation. The footer button and the
  // form's own submit share this function.
  const submit = handleSubmit(values => sendKept(() => updateUserContext(trimFormValues(values))))

  function close() {
    // A failure that is still shown is dismissed before the entries are dropped, as it belongs to
    // the number being given up.
    if (hasFailed) dismissFailure()
    input.restart()
  }
  return (
    <Modal
      isOpen={mobile !== undefined}
      title={label('Mobile phone')}
      onDismiss={close}
      footer={
        <SubmitButton
          fullWidth
          disabled={!formState.isValid}
          loading={isSending}
          srOnlyText={label('Confirm mobile phone')}
          onClick={submit}
        >
          {label('confirm', { textTransform: 'capitalize' })}
        </SubmitButton>
      }
    >
      {hasFailed && (
        <div className="mb-M">
          <SendingFailed onDismiss={dismissFailure} />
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
  <PhoneForm key={`${props.input.entries.mobile === undefined}`} {...props} />
)
