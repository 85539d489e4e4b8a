import { AuditFormIllustration } from '@/assets/illustrations/AuditFormIllustration'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import type { Label } from '@/helpers/hooks/useLabel'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { useCreateAuditSurveyResponseMutation, useGetAuditSurveyQuery } from '../../api/auditsApi'
import { NotFound } from '../../components/AuditNotice/NotFound'
import { Success } from '../../components/AuditNotice/Success'
import { SurveyNotLoaded } from '../../components/AuditNotice/SurveyNotLoaded'
import { UnsupportedQuestionType } from '../../components/AuditNotice/UnsupportedQuestionType'
import { isSupported } from '../../helpers/answerFields'
import { useAuditsTranslation } from '../../hooks/useAuditsTranslation'
import { useStoredDraft } from '../../hooks/useDraft'
import { AuditStatus, type AuditSurvey } from '../../types/Audits'
import { AnswerForm } from './AnswerForm'
import { CompletedAnswers } from './CompletedAnswers'
import { QuestionsSkeleton, TitleSkeleton } from './Placeholders'
import { SurveyHeading } from './SurveyHeading'

interface SurveyContentProps {
  id: string
  survey: AuditSurvey | undefined
  sending: ReturnType<typeof useCreateAuditSurveyResponseMutation>
  label: Label
}

function SurveyContent({ id, survey, sending, label }: SurveyContentProps) {
  const [sendAnswer, { isLoading, isError, error, reset }] = sending
  const draft = useStoredDraft(id)
  const isComplete = survey?.state === AuditStatus.COMPLETED
  const failure = isError && <SendingFailed onDismiss={reset} />
  // Without a word from the server, the answer that it has may be the user's own.
  const isRefused = isError && 'status' in error && Number(error.status) < 500
  if (survey && draft && !isComplete)
    return <AnswerForm {...{ id, survey, draft, sendAnswer, isLoading, failure, label }} />
  return (
    <Container>
      <Column.Main>
        {isRefused && failure}
        {isComplete ? (
          <CompletedAnswers survey={survey} label={label} />
        ) : (
          <>
            {survey ? <SurveyHeading survey={survey} label={label} /> : <TitleSkeleton />}
            <QuestionsSkeleton />
          </>
        )}
      </Column.Main>
      <Column.Complementary>
        <AuditFormIllustration />
      </Column.Complementary>
    </Container>
  )
}

function SurveyPage({ id }: { id: string }) {
  const label = useAuditsTranslation('AuditResponseForm')
  const sending = useCreateAuditSurveyResponseMutation()
  const query = useGetAuditSurveyQuery(id, { refetchOnMountOrArgChange: true })
  const { data: survey, error, isFetching, refetch } = query

  if (sending[1].isSuccess) return <Success name={survey?.auditName ?? ''} label={label} />
  const title = label('Ref: Page title')
  if (survey && !survey.questions.every(isSupported))
    return <UnsupportedQuestionType title={title} label={label} />
  if (survey?.state === AuditStatus.CANCELLED) return <NotFound title={title} label={label} />
  if (!survey && !isFetching && error)
    return <SurveyNotLoaded title={title} error={error} onRetry={refetch} />
  return (
    <SimplePage title={title} tabTitle={survey?.auditName}>
      <SurveyContent {...{ id, survey, sending, label }} />
    </SimplePage>
  )
}

/** Where an audit is answered, or its answers are read. */
export default function AuditResponseForm() {
  const { id } = usePathParams<'id'>()
  return <SurveyPage key={id} id={id} />
}
