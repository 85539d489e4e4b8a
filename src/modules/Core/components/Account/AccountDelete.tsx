/*
 * Lets the user delete the account after typing a fixed word. The form's rules keep the button
 * disabled until the word matches. Submitting then asks for consent to the logout, sends the
 * deletion and, if it succeeds, goes to the home page and ends the session.
 */
import { useForm } from 'react-hook-form'
import { useNavigate } from 'react-router'
import { getRequiredFieldRules } from '@/components/atoms/Form/formHelpers'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { HookFormInput } from '@/components/atoms/Input/HookFormInput'
import { useUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { watchCaller } from '@/helpers/watchCaller'
import { useAppDispatch } from '@/store/hooks'
import { endSession } from '../../actions/logout'
import { useDeleteAccountMutation } from '../../api/account/accountApi'
import { pagePaths } from '../../config'
import { agreeToLogout } from '../../helpers/logoutConsent'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { FormCard } from '../FormCard/FormCard'
import { AccountTemplate } from './AccountTemplate'

/** The user has to type this word, which is the same in every language. */
const WORD = 'delete'

/**
 * `label` gets the word through `replace` instead of having it in the text, so translations cannot
 * change what must be typed.
 */
const EXPLANATION =
  'Ref: Write "{word}" in input field and confirm with the bottom below. This action is irreversible.'

export default function AccountDelete() {
  const label = useCoreTranslation('AccountDelete')
  const dispatch = useAppDispatch()
  const navigate = useNavigate()
  const [deleteAccount] = useDeleteAccountMutation()
  // Validating on each change keeps `isValid` current, which enables the button as soon as the
  // word is complete.
  const { control, formState, handleSubmit } = useForm({ mode: 'onChange', defaultValues: { word: '' } })
  useUnsentInput(formState.isDirty)
  const replace = { word: WORD }
  const prompt = label('Ref: Write "{word}"', { replace })
  const { required, validate } = getRequiredFieldRules(prompt, label)

  // `handleSubmit` runs this only when the rules pass, also when the form is submitted without the
  // button.
  const submit = handleSubmit(async () => {
    // Nothing has been sent yet, so declining here leaves the account and the form as they are.
    if (!(await agreeToLogout())) return
    // Taken before the request, so that it knows the page from which the user started it.
    const caller = watchCaller()
    // The mutation resolves with an `error` field instead of throwing, hence the check in place of
    // a catch.
    const { error } = await deleteAccount()
    if (error) await caller.show(pagePaths.AccountDeletionFailure)
    else {
      // The navigation comes first, as otherwise this page would still be mounted while the
      // session is being ended.
      navigate(pagePaths.Home)
      await dispatch(endSession())
    }
  })
  return (
    <AccountTemplate
      title={label('Ref: Delete my account')}
      isForm
      actions={
        <SubmitButton disabled={!formState.isValid} loading={formState.isSubmitting} onClick={submit}>
          {label('Ref: Delete my account')}
        </SubmitButton>
      }
    >
      <FormCard title={label('Ref: Are you sure to delete your account?')} onSubmit={submit}>
        <p>{label(EXPLANATION, { replace })}</p>
        <HookFormInput
          control={control}
          name="word"
          placeholder={prompt}
          autocomplete="off"
          autocapitalize="none"
          rules={{
            required,
            validate: {
              ...validate,
              // The comparison is exact: `delete` passes, `Delete` gets the message. It adds to
              // the shared rules spread above and does not replace them.
              match: (value: string) => value === WORD || label('Ref: Words are not matching'),
            },
          }}
        />
      </FormCard>
    </AccountTemplate>
  )
}
