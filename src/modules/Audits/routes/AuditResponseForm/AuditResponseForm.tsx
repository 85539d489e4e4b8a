/*
 * Shows the audit whose `id` is in the route and picks what the user sees: the form, the given
 * answers, placeholders or a closing notice. The server's survey, the stored draft and the result
 * of sending meet in `SurveyPage`, whose early returns are tried in order. An open audit with a
 * loaded draft gets the form. What is left goes to the read-only view, which chooses again between
 * an unsent answer, the completed answers and placeholders. The sending state is held above the
 * form, so a failed answer is still at hand once the form gives way to the read-only view.
 */
import { useState } from 'react'
import { useLocation } from 'react-router'
import { AuditFormIllustration } from '@/assets/illustrations/AuditFormIllustration'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import type { Label } from '@/helpers/hooks/useLabel'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { useGetAuditSurveyQuery } from '../../api/auditsApi'
import { Cancelled } from '../../components/AuditNotice/Cancelled'
import { Success } from '../../components/AuditNotice/Success'
import { SurveyNotLoaded } from '../../components/AuditNotice/SurveyNotLoaded'
import { UnsupportedQuestionType } from '../../components/AuditNotice/UnsupportedQuestionType'
import { isSupported } from '../../helpers/answerFields'
import { findUnsentAnswer } from '../../helpers/findUnsentAnswer'
import { useAnswerSending } from '../../hooks/useAnswerSending'
import { useAuditsTranslation } from '../../hooks/useAuditsTranslation'
import { useStoredDraft } from '../../hooks/useDraft'
import { useDropWork } from '../../hooks/useDropWork'
import { AuditStatus, type AuditSurvey, type AuditSurveyResponse } from '../../types/Audits'
import { AnswerForm } from './AnswerForm'
import { CompletedAnswers } from './CompletedAnswers'
import { QuestionsSkeleton, TitleSkeleton } from './Placeholders'
import { SurveyHeading } from './SurveyHeading'
import { UnsentAnswer } from './UnsentAnswer'
import { WaitingNotice } from './WaitingNotice'

interface SurveyContentProps {
  survey: AuditSurvey | undefined
  /** Whether the device's storage is still being searched for an answer of the user's own. */
  isLooking: boolean
  /** The user's own answer, if the server has closed the audit without it. */
  unsentAnswer: AuditSurveyResponse | undefined
  onDelete: () => unknown
  label: Label
}

function SurveyContent({ survey, isLooking, unsentAnswer, onDelete, label }: SurveyContentProps) {
  // The user's own answer goes before the completed ones, because a colleague's answer may have
  // completed the same audit.
  if (survey && unsentAnswer) return <UnsentAnswer answer={unsentAnswer} {...{ survey, onDelete, label }} />
  // Waits for the search of the storage, or a colleague's answers could show briefly before the
  // user's own replace them.
  if (survey?.state === AuditStatus.COMPLETED && !isLooking)
    return <CompletedAnswers survey={survey} label={label} />
  return (
    <>
      {survey ? <SurveyHeading survey={survey} label={label} /> : <TitleSkeleton />}
      <QuestionsSkeleton />
    </>
  )
}

/** A closed audit, or placeholders while an audit loads. */
const ReadOnlySurvey = (props: SurveyContentProps) => (
  <Container>
    <Column.Main>
      <SurveyContent {...props} />
    </Column.Main>
    <Column.Complementary>
      <AuditFormIllustration />
    </Column.Complementary>
  </Container>
)

function SurveyPage({ id }: { id: string }) {
  const label = useAuditsTranslation('AuditResponseForm')
  const { send: sendAnswer, sending } = useAnswerSending(id, label)
  const { drop, isDropped } = useDropWork(id, label)
  // Cached data shows at once while a fresh copy is fetched, so `data` can change under a user who
  // is already answering. That is why `begun` holds on to the first survey.
  const { data, error, isFetching, refetch } = useGetAuditSurveyQuery(id, { refetchOnMountOrArgChange: true })
  const [begun, setBegun] = useState<AuditSurvey>()
  // Stays false while nothing has loaded. Example: `begun` is open and a refetch brings COMPLETED.
  // The form stays until sending fails; then `data` takes over and the page turns read-only.
  const isClosed = data !== undefined && data.state !== AuditStatus.OPEN
  // The questions stay the same once the user has begun to answer, until the answer finds the audit closed.
  const survey = isClosed && sending.isError ? data : (begun ?? data)
  const draft = useStoredDraft(id, survey !== undefined && survey.state !== AuditStatus.OPEN)

  // Comes first, so that a refetch which now reports the audit as completed doesn't replace the
  // thanks.
  if (sending.isSuccess) return <Success name={survey?.auditName ?? ''} label={label} />
  const title = label('Ref: Page title')
  if (survey && !survey.questions.every(isSupported))
    return <UnsupportedQuestionType title={title} label={label} />
  // What the user tried to send, taken from the failed request itself.
  const refused = sending.isError ? sending.originalArgs : undefined
  const unsentAnswer =
    survey && draft && !isDropped ? findUnsentAnswer(survey, refused, draft.values) : undefined
  // Without a draft the search is still running and may yet find an answer of the user's own, so
  // the heading and placeholders show until then. Once that answer is dropped, `isDropped` clears
  // `unsentAnswer` and this notice appears.
  if (survey?.state === AuditStatus.CANCELLED && draft && !unsentAnswer)
    return <Cancelled title={title} name={survey.auditName} label={label} />
  // An error counts only when there is no survey to show. During a retry `isFetching` brings the
  // placeholders back.
  if (!survey && !isFetching && error)
    return <SurveyNotLoaded title={title} error={error} onRetry={refetch} />
  return (
    <SimplePage title={title} tabTitle={survey?.auditName}>
      {survey?.state === AuditStatus.OPEN && draft ? (
        <AnswerForm
          {...{ id, survey, draft, sendAnswer, label }}
          isLoading={sending.isLoading}
          failure={
            sending.isError ? (
              <SendingFailed onDismiss={sending.reset} />
            ) : (
              data?.refused && <WaitingNotice kind={data.refused} {...{ survey, label }} />
            )
          }
          newest={data && { ...data, questions: data.newestQuestions ?? data.questions }}
          onBegin={setBegun}
        />
      ) : (
        <ReadOnlySurvey isLooking={!draft} onDelete={() => drop()} {...{ survey, unsentAnswer, label }} />
      )}
    </SimplePage>
  )
}

export default function AuditResponseForm() {
  const { id } = usePathParams<'id'>()
  // A notice may lead back to an audit whose page still says thank you.
  const { visit = '' } = (useLocation().state ?? {}) as { visit?: string }
  // A new key mounts the page afresh and so clears `begun` and the sending result. With id 7,
  // going from no visit to visit "b" changes the key from "7 " to "7 b".
  return <SurveyPage key={`${id} ${visit}`} id={id} />
}
