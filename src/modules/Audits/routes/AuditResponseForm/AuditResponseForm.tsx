import { useState } from 'react'
import { AuditFormIllustration } from '@/assets/illustrations/AuditFormIllustration'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import type { Label } from '@/helpers/hooks/useLabel'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { useGetAuditSurveyQuery } from '../../api/auditsApi'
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
  label: Label
  onAnswered: () => void
}

function SurveyContent({ id, survey, label, onAnswered }: SurveyContentProps) {
  const draft = useStoredDraft(id)
  const isComplete = survey?.state === AuditStatus.COMPLETED
  if (survey && draft && !isComplete) return <AnswerForm {...{ id, survey, draft, label, onAnswered }} />
  return (
    <Container>
      <Column.Main>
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
  const [isAnswered, setIsAnswered] = useState(false)
  const query = useGetAuditSurveyQuery(id, { refetchOnMountOrArgChange: true })
  const { data: survey, error, isFetching, refetch } = query

  if (isAnswered) return <Success name={survey?.auditName ?? ''} label={label} />
  const title = label('Ref: Page title')
  if (survey && !survey.questions.every(isSupported))
    return <UnsupportedQuestionType title={title} label={label} />
  if (survey?.state === AuditStatus.CANCELLED) return <NotFound title={title} label={label} />
  if (!survey && !isFetching && error)
    return <SurveyNotLoaded title={title} error={error} onRetry={refetch} />
  return (
    <SimplePage title={title} tabTitle={survey?.auditName}>
      <SurveyContent {...{ id, survey, label }} onAnswered={() => setIsAnswered(true)} />
    </SimplePage>
  )
}

/** Where an audit is answered, or its answers are read. */
export default function AuditResponseForm() {
  const { id } = usePathParams<'id'>()
  return <SurveyPage key={id} id={id} />
}
