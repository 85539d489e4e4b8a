/*
 * Two-line heading of an audit: work order and stream above, name and number of questions below.
 */
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import type { Label } from '@/helpers/hooks/useLabel'
import type { AuditSurvey } from '../../types/Audits'

/**
 * Leaves out missing parts together with their separator, so a work order without a stream shows
 * no stray bullet.
 */
const join = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(' • ')

export function SurveyHeading({ survey, label }: { survey: AuditSurvey; label: Label }) {
  const { workOrderNumber, auditStream, auditName, questions } = survey
  const count = questions.length
  // False for a survey without questions, which `join` then gets as undefined and skips.
  const length = count > 0 && `${count} ${label(count > 1 ? 'Ref: questions' : 'Ref: question')}`
  return (
    <hgroup>
      <Title tag={TitleTag.PARAGRAPH} size={TitleSize.BODYMBOLD}>
        {join(workOrderNumber, auditStream)}
      </Title>
      <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
        {join(auditName, length || undefined)}
      </Title>
    </hgroup>
  )
}
