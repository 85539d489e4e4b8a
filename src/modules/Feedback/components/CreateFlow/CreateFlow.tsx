/*
 * Renders the feedback form as one sentence that grows out of the given steps. `useFlowSentence`
 * works out the blanks and loads their options, and this component turns them into text, a loader
 * or a retry. Once each blank with options has a valid choice, the date, the description and the
 * submit button appear. The hook's state, the date and the description share one kept input, so a
 * return to the form restores them together.
 */
import { FeedbackFormIllustration } from '@/assets/illustrations/FeedbackFormIllustration'
import { useMissingMarks } from '@/components/atoms/Form/useMissingMarks'
import { Loader } from '@/components/atoms/Loader/Loader'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { formatDate } from '@/helpers/dateTime'
import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { modulePath } from '../../config'
import { useFeedbackTranslation } from '../../hooks/useFeedbackTranslation'
import { useRequestPath } from '../../hooks/useRequestPath'
import { useSendFeedback } from '../../hooks/useSendFeedback'
import type { FeedbackFlowStep } from '../../types/feedbackFlow'
import { ExperienceDate } from '../FeedbackPage/ExperienceDate'
import { FeedbackPage } from '../FeedbackPage/FeedbackPage'
import { FillInTheBlanks } from '../FillInTheBlanks/FillInTheBlanks'
import { getChoices, isComplete } from './getBlanks'
import { type SentenceEntries, useFlowSentence } from './useFlowSentence'

/**
 * The date stands beside the choices, not among them, because its step has no options and no id to
 * send.
 */
interface FlowEntries extends SentenceEntries {
  feedbackDate: Date
  description: string
}

/** The feedback form as one sentence, whose blanks the user fills from the gateway's lists. */
export default function CreateFlow({ steps }: { steps: FeedbackFlowStep[] }) {
  const label = useFeedbackTranslation('CreateFlow')
  const { currentLanguageCode } = useLanguage()
  // Shared by the sentence hook, the fields below and the sending, which must all work on the same
  // entries.
  const input = useKeptInput<FlowEntries>(modulePath, useSite()?.id)
  const { feedbackDate, description = '' } = input.entries
  const { blanks, current, isFetching, retry, reopen, choose } = useFlowSentence(steps, input)
  const { sendFeedback, isSending } = useSendFeedback(input)
  const missing = useMissingMarks()
  const descriptionMessage = missing.mark(label('Description'), !description)
  const requestPath = useRequestPath()
  // Choosing the first option counts as a start. So does a first step that has left the sentence
  // because its list is empty, as the first blank then belongs to another step. While the first
  // list loads, the form has not begun and the link to a request stays.
  const hasBegun = blanks[0]?.step !== steps[0] || Boolean(blanks[0]?.chosen)

  // The check narrows the type, as the button is already disabled without a date. `getChoices`
  // reads the blanks, not the stored choices, so a choice that is no longer among its options is
  // not sent.
  async function send() {
    if (feedbackDate)
      await sendFeedback({ feedbackDate: feedbackDate.toISOString(), description, ...getChoices(blanks) })
  }

  // Placeholders are numbered by the blanks on show, not by the steps. With all six steps the
  // subject is {3}; when the area has nothing to offer, the subject becomes {2}. The options, the
  // selected texts, `current`, `onReopen` and `handleChange` all use that same index, so they must
  // come from the same `blanks`. The date step has no `chosen`, so its text comes from the
  // entries.
  return (
    <FeedbackPage
      label={label}
      illustration={<FeedbackFormIllustration />}
      requestPath={hasBegun ? undefined : requestPath}
      submit={
        isComplete(blanks)
          ? {
              onClick: send,
              onRefused: missing.show,
              disabled: !feedbackDate || !description,
              loading: isSending,
            }
          : undefined
      }
      sentence={
        <>
          <FillInTheBlanks
            sentence={blanks.map(({ step }, index) => ` ${label(step.prefix)} {${index}}`).join('')}
            options={blanks.map(({ options }) =>
              options?.map(({ id, name }) => ({ value: id, label: name })),
            )}
            selectedOptions={blanks.map(({ step, chosen }) =>
              step.noOptions ? feedbackDate && formatDate(feedbackDate, currentLanguageCode) : chosen?.name,
            )}
            current={current}
            onReopen={reopen}
            handleChange={choose}
          />
          {isFetching && <Loader />}
          {retry && <DataNotLoaded onRetry={retry} />}
        </>
      }
      details={
        isComplete(blanks) && (
          <>
            <ExperienceDate
              caption={label('Date')}
              required
              message={missing.mark(label('Date'), !feedbackDate)}
              value={feedbackDate}
              onChange={day => input.change({ feedbackDate: day })}
            />
            <Textarea
              id="comment"
              label={label('Description')}
              required
              hasError={descriptionMessage !== undefined}
              comment={descriptionMessage}
              placeholder={label('Ref: Describe issue')}
              value={description}
              onChange={(_event, text) => input.change({ description: text })}
            />
          </>
        )
      }
    />
  )
}
