/*
 * Renders a survey's answers with the same question components as the form, but disabled and
 * without any way to submit.
 */
import type { ReactNode } from 'react'
import { useForm } from 'react-hook-form'
import type { Label } from '@/helpers/hooks/useLabel'
import { toAnswerValues } from '../../helpers/answerFields'
import type { AuditSurvey } from '../../types/Audits'
import { Questions } from './Questions'
import { SurveyHeading } from './SurveyHeading'

interface ReadOnlyAnswersProps {
  survey: AuditSurvey
  /** Shown above the answers. */
  notice: ReactNode
  label: Label
}

export function ReadOnlyAnswers({ survey, notice, label }: ReadOnlyAnswersProps) {
  // `values` keeps the form in step with the survey: newer answers from a refetch replace those
  // shown, which `defaultValues` would not do.
  const { control } = useForm({ values: toAnswerValues(survey) })
  return (
    <>
      {notice}
      <SurveyHeading survey={survey} label={label} />
      <Questions items={survey.questions} isComplete {...{ control, label }} />
    </>
  )
}
