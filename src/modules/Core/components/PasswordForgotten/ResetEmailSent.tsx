/*
 * Confirms that the message was sent and offers to send it again. The address comes from the
 * navigation state that the previous page set, and it fills both the note and the repeated
 * request. The state of the mutation hook drives the rest: the loading button, the success
 * notification and the failure notice.
 */
import { useLocation, useNavigate } from 'react-router'
import { CheckIcon } from '@/assets/icons/legacy/CheckIcon'
import { LetterDeliveredIllustration } from '@/assets/illustrations/LetterDeliveredIllustration'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { useSendForgottenEmailMutation } from '../../api/password/passwordApi'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

export default function ResetEmailSent() {
  const label = useCoreTranslation('ResetEmailSent')
  const navigate = useNavigate()
  // The state is null when the page is opened without one, and destructuring null would throw,
  // hence the empty object. The address is then an empty string.
  const { email = '' } = (useLocation().state ?? {}) as { email?: string }
  const [sendForgottenEmail, { isLoading, isSuccess, isError, reset }] = useSendForgottenEmailMutation()
  return (
    <NoticePage
      hasBackLink
      withNavBar={false}
      hideAllWidgets
      tabTitle={label('Ref: TabTitle')}
      img={<LetterDeliveredIllustration />}
      title={label('Ref: Email sent title')}
      note={label('Ref: Email sent msg', { replace: { email_address: email } })}
      actions={[
        { label: label('Go to login page'), look: 'secondary', action: () => navigate(pagePaths.Login) },
        {
          label: label('Resend email'),
          look: 'tertiary',
          loading: isLoading,
          // Without an address there is nothing to resend, so the user goes back to the form to
          // type it. Dismissing a failure calls reset, which clears the mutation's state and with
          // it the notice.
          action: () => (email ? sendForgottenEmail({ email }) : navigate(pagePaths.PasswordForgotten)),
        },
      ]}
    >
      {isSuccess && (
        <Notification
          look={NotificationLook.SUCCESS}
          icon={<CheckIcon />}
          title={label('Ref: New email sent')}
        />
      )}
      {isError && <SendingFailed onDismiss={reset} />}
    </NoticePage>
  )
}
