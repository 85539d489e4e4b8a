/*
 * Loads one survey by the id in the path and the active site, then shows it as a form, as a web
 * page in an iframe, or as a not-found page. Survey chooses between these. SurveyForm reads the
 * answers from entries and gives each question its response, its message and a setter that stores
 * the answer under the question's id. Submitting turns the entries into a payload with
 * toSubmission and posts it through sendKept, whose outcome leads to the success page or to the
 * generic failure page.
 */
import { useLocation, useNavigate } from 'react-router'
import { AuditFormIllustration } from '@/assets/illustrations/AuditFormIllustration'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { useMissingMarks } from '@/components/atoms/Form/useMissingMarks'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { IllustratedPage } from '@/components/templates/IllustratedPage/IllustratedPage'
import { PageWithIframe } from '@/components/templates/PageWithIframe/PageWithIframe'
import { QueryPage } from '@/components/templates/QueryPage/QueryPage'
import { ERROR_CODES } from '@/config/constants'
import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { useKeptSending } from '@/helpers/hooks/useKeptSending'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import GenericErrorPage from '@/modules/Core/components/GenericErrorPage/GenericErrorPage'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useGetSurveyQuery, usePostSurveyDataMutation } from '../../api'
import { pagePaths } from '../../config'
import { getSurveyDetailsLink } from '../../frontDoor'
import { useSurveyTranslation } from '../../hooks/useSurveyTranslation'
import type { SurveyQuestionRecord, SurveyRecord } from '../../types/survey'
import { areValid, canBeAnswered, isMissing, type SurveyAnswers, toSubmission } from './answers'
import { SurveyQuestion } from './SurveyQuestion'

/** Keeps the answers until they have been sent successfully. */
function SurveyForm({ survey, siteId }: { survey: SurveyRecord; siteId: string }) {
  const label = useSurveyTranslation('Survey')
  const navigate = useNavigate()
  const input = useKeptInput<SurveyAnswers>(getSurveyDetailsLink(survey.id), siteId)
  const { entries, change } = input
  const { sendKept, isSending } = useKeptSending(input, {
    show: isSent => navigate(isSent ? pagePaths.Success : corePaths.GenericFailurePage),
    failureText: label('Something went wrong'),
  })
  const [postSurveyData] = usePostSurveyDataMutation()
  const missing = useMissingMarks()
  // The hooks all stand above this return, because React needs the same hooks in the same order on
  // each render.
  if (isSending) return <LoadingPage />

  const isAnswered = Object.keys(entries).length > 0
  const isValid = areValid(survey.questions, entries)
  // Questions without an input are passed over, since a message there would have no field to go
  // with.
  const firstQuestion = survey.questions.find(canBeAnswered)

  // With optional questions only, isMissing is false for each of them, yet a submission without
  // entries is refused. The first question with an input then carries the general message; in
  // other cases each required question without an answer gets its own.
  function getMessage(question: SurveyQuestionRecord) {
    // Without required questions, any answer will do.
    const isForAny = missing.areShown && isValid && !isAnswered && question === firstQuestion
    return isForAny
      ? label('Ref: Popup header for missing required fields in a form')
      : missing.mark(question.questionText, isMissing(question, entries[question.id]))
  }
  return (
    <IllustratedPage
      title={label('Ref: Page title')}
      tabTitle={survey.name}
      illustration={<AuditFormIllustration />}
      actions={
        <SubmitButton
          disabled={!isAnswered || !isValid}
          onRefused={missing.show}
          onClick={() => sendKept(() => postSurveyData(toSubmission(survey, entries)))}
        >
          {label('submit', { textTransform: 'capitalize' })}
        </SubmitButton>
      }
    >
      <Title tag={TitleTag.H1} size={TitleSize.HEADLINES}>
        {survey.name}
      </Title>
      {survey.questions.map(question => (
        <SurveyQuestion
          key={question.id}
          question={question}
          message={getMessage(question)}
          response={entries[question.id]}
          setResponse={response => change({ [question.id]: response })}
        />
      ))}
    </IllustratedPage>
  )
}

/** Shows the survey's questions, or a web page that contains them. */
export default function Survey() {
  const label = useSurveyTranslation('Survey')
  const { id } = usePathParams<'id'>()
  const siteId = useSite({ throwWhenNoActiveSite: true })?.id ?? ''
  const query = useGetSurveyQuery({ id, siteId })
  // Unlike data, currentData is undefined while another id or site is loading, so the previous
  // survey doesn't appear under the new path.
  const survey = query.currentData
  const title = label('Ref: Page title')

  // The state is null when the page was opened by its URL, hence the empty object.
  const { surveyUrl } = (useLocation().state ?? {}) as { surveyUrl?: string }
  // The loaded survey's address wins; the one from the navigation state lets the iframe open
  // before the query has answered.
  const iFrameUrl = survey?.surveyUrl ?? surveyUrl
  if (iFrameUrl) return <PageWithIframe title={title} iFrameUrl={iFrameUrl} />

  // A survey that is still undefined doesn't count as empty, or the not-found page would be asked
  // for during loading.
  const isEmpty = survey !== undefined && !survey?.questions.length
  return (
    <QueryPage
      query={query}
      title={title}
      notFound={isEmpty && <GenericErrorPage errors={[ERROR_CODES.NOT_FOUND]} />}
    >
      {survey => survey && <SurveyForm key={id} survey={survey} siteId={siteId} />}
    </QueryPage>
  )
}
