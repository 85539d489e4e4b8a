/*
 * Shows a subject and a comment, and sends them as one feedback message with a fixed feedback
 * type. The text lives in `useMessage`, whose `input` is also handed to `useSendFeedback`, so that
 * the sending works on the same kept input that the fields show. Submitting either sends the
 * message and leads to one of the two result paths, or opens a popup that lists the missing
 * fields.
 */
import { useState } from 'react'
import { ContactsIllustration } from '@/assets/illustrations/ContactsIllustration'
import { Button } from '@/components/atoms/Button/Button'
import { checkRequiredFields } from '@/components/atoms/Form/formHelpers'
import { FormLine } from '@/components/atoms/Form/FormLine'
import { Input } from '@/components/atoms/Input/Input'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { Card } from '@/components/molecules/Card/Card'
import { MissingInfoPopup } from '@/components/molecules/MissingInfoPopup/MissingInfoPopup'
import { IllustratedPage } from '@/components/templates/IllustratedPage/IllustratedPage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useFeedbackTranslation } from '../../hooks/useFeedbackTranslation'
import { useSendFeedback } from '../../hooks/useSendFeedback'
import { feedbackTypes } from '../../types/feedback'
import { useMessage } from './useMessage'

export interface FormProps {
  /** "Feedback" by default. */
  pageTitle?: string
  /** The prefix of the subject that is sent. */
  category?: string
  /** The initial subject. */
  subject?: string
  /**
   * Both paths are passed on together to `useSendFeedback`, which replaces its default pages with
   * them.
   */
  successPath: string
  failurePath: string
}

/** A message form with a subject and a comment, sent to the team of the active site. */
export default function Form({ pageTitle, category, subject, successPath, failurePath }: FormProps) {
  const label = useFeedbackTranslation('Form')
  const siteId = useSite({ throwWhenNoActiveSite: true })?.id ?? ''
  // `message` is what the fields show, while `input` is the kept state behind it; the two differ
  // when the form opens for another addressee.
  const { input, message, change } = useMessage(siteId, subject)
  const { sendFeedback, isSending } = useSendFeedback(input, { successPath, failurePath })
  // Set only by a refused submit, so the popup doesn't appear while the user is still typing.
  const [isMissingShown, setIsMissingShown] = useState(false)
  // Runs on each render, so `missingInfo` follows the fields. Only an empty string fails these
  // conditions; a single space meets them.
  const { isValid, missingInfo } = checkRequiredFields({
    Subject: () => message.subject !== '',
    Comment: () => message.comment !== '',
  })

  // With the category "Contact Us" and the subject "Reception" the title is "Contact Us -
  // Reception"; without a category it is the subject alone. The date comes from the message and
  // not from the clock, so a repeated sending keeps the date of the first.
  const submit = () =>
    isValid
      ? sendFeedback({
          siteId,
          title: category ? `${category} - ${message.subject}` : message.subject,
          comment: message.comment,
          feedbackType: { id: feedbackTypes['Feedback type'], name: 'Feedback type' },
          feedbackDate: message.feedbackDate,
        })
      : setIsMissingShown(true)

  // `||` lets an empty `pageTitle` fall back to the label as well.
  return (
    <IllustratedPage
      title={pageTitle || label('Feedback')}
      withNavBar={false}
      illustration={<ContactsIllustration />}
      areActionsInMain
      actions={
        <Button loading={isSending} onClick={submit}>
          {label('submit', { textTransform: 'capitalize' })}
        </Button>
      }
    >
      <Card>
        <FormLine>
          <Input
            id="subject"
            inputLabel={label('Subject')}
            required
            value={message.subject}
            onInputChange={text => change({ subject: text })}
          />
        </FormLine>
        <Textarea
          id="comment"
          label={label('Comment')}
          required
          rows={5}
          value={message.comment}
          onChange={(_event, text) => change({ comment: text })}
        />
      </Card>
      <MissingInfoPopup
        show={isMissingShown}
        missingInfo={missingInfo}
        onDidDismiss={() => setIsMissingShown(false)}
        label={label}
      />
    </IllustratedPage>
  )
}
