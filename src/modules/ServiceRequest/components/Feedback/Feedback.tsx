/*
 * Lets the user rate a service request and sends the answers. RequestFeedback loads the request
 * named in the route and hands its reference number to FeedbackPage. There the general rating
 * comes first, as it reveals the other questions and enables the button. The answers live in
 * useKeptInput, whose result is also given to useKeptSending, which reports the outcome so that
 * the next page can be chosen.
 */
import { useNavigate } from 'react-router'
import { ServiceRequestFeedbackIllustration } from '@/assets/illustrations/ServiceRequestFeedbackIllustration'
import { GroupError } from '@/components/atoms/FieldMessage/GroupError'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { useMissingMarks } from '@/components/atoms/Form/useMissingMarks'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { IllustratedPage } from '@/components/templates/IllustratedPage/IllustratedPage'
import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { useKeptSending } from '@/helpers/hooks/useKeptSending'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { longAnswerMaxLength } from '../../config'
import { getRequestPath } from '../../helpers/getRequestPath'
import { useServiceRequest } from '../../hooks/useServiceRequest'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import { RequestQueryPage } from '../RequestQueryPage/RequestQueryPage'
import { SentimentRating } from './SentimentRating'
import { getSentiment, isRated, type FeedbackForm } from './toFeedback'
import { useSendFeedback } from './useSendFeedback'

/**
 * These ratings are optional. The names have to be keys of FeedbackForm, and "as const" keeps them
 * literal so that entries[name] is typed. useSendFeedback lists the ratings one by one, so a new
 * question has to be added there too.
 */
const furtherQuestions = [
  { name: 'answerQualityRating', question: 'Ref: Question: answer quality' },
  { name: 'efficiencyRating', question: 'Ref: Question: efficiency' },
  { name: 'staffInteractionRating', question: 'Ref: Question: staff interaction' },
] as const

function FeedbackPage({ id, referenceNumber }: { id: string; referenceNumber: string }) {
  const label = useServiceRequestTranslation('RequestFeedback')
  const navigate = useNavigate()
  // The key is built with the request's id, to keep the answers for one request apart from those
  // for another.
  const input = useKeptInput<FeedbackForm>(getRequestPath('Feedback', id))
  const { entries, change } = input
  // After success the form is replaced in the history, so the back button does not lead to a
  // rating already sent. After a failure it stays there, and the user can go back to it.
  const { sendKept, isSending } = useKeptSending(input, {
    show: isSent =>
      isSent
        ? navigate(getRequestPath('FeedbackSuccess', id), { replace: true })
        : navigate(corePaths.GenericFailurePage),
    failureText: label('Something went wrong'),
  })
  const sendFeedback = useSendFeedback(id)
  // False until a general rating is chosen, and false again if it is taken away, which hides the
  // further questions.
  const hasRating = isRated(entries)
  // The marks are shown when the button refuses a press, which tells the user why it is disabled.
  const missing = useMissingMarks()
  const generalQuestion = label('Ref: Question: general sentiment')

  // The check narrows entries to RatedFeedbackForm, which sendFeedback requires, and makes
  // submitting without a general rating do nothing. The sending is passed as a function, so that
  // sendKept decides when it starts.
  async function submit() {
    if (isRated(entries)) await sendKept(() => sendFeedback(entries, referenceNumber))
  }

  // Stars become sentiments on the way in and stars again on the way out: four stars are stored as
  // sentimentTypes[3], and SentimentRating turns index 3 back into four. Zero stars would give
  // index -1 and so undefined, which counts as not rated.
  return (
    <IllustratedPage
      title={label('Ref: Page title')}
      illustration={<ServiceRequestFeedbackIllustration />}
      areActionsInMain
      actions={
        <SubmitButton
          id="submit-feedback-button"
          disabled={!hasRating}
          loading={isSending}
          onClick={submit}
          onRefused={missing.show}
        >
          {label('submit', { textTransform: 'capitalize' })}
        </SubmitButton>
      }
    >
      <Title tag={TitleTag.H1} size={TitleSize.HEADLINES}>
        {label('Ref: Feedback headline')}
      </Title>
      <Card>
        <SentimentRating
          groupName="generalSentiment"
          question={generalQuestion}
          required
          value={entries.generalSentiment}
          onChange={stars => change({ generalSentiment: getSentiment(stars) })}
        />
        <GroupError>{missing.mark(generalQuestion, !hasRating)}</GroupError>
      </Card>
      {hasRating &&
        furtherQuestions.map(({ name, question }) => (
          <Card key={name}>
            <SentimentRating
              groupName={name}
              question={label(question)}
              value={entries[name]}
              onChange={stars => change({ [name]: getSentiment(stars) })}
            />
          </Card>
        ))}
      {hasRating && (
        <Card>
          <Textarea
            id="Feedback_comment"
            rows={3}
            label={label('Ref: Question: open')}
            placeholder={label('Ref: Open question placeholder')}
            maxlength={longAnswerMaxLength}
            value={entries.comment}
            onChange={(_event, comment) => change({ comment })}
          />
        </Card>
      )}
    </IllustratedPage>
  )
}

/**
 * The key makes React mount a new FeedbackPage when the id in the route changes, so no state is
 * carried over from one request to the next.
 */
export default function RequestFeedback() {
  const label = useServiceRequestTranslation('RequestFeedback')
  const { id } = usePathParams<'id'>()
  return (
    <RequestQueryPage query={useServiceRequest(id)} title={label('Ref: Page title')}>
      {({ referenceNumber }) => <FeedbackPage key={id} id={id} referenceNumber={referenceNumber} />}
    </RequestQueryPage>
  )
}
