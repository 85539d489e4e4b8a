import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { StatusCheckCircleIcon } from '@/assets/icons/legacy/StatusCheckCircleIcon'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { formatDate } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { toAnswerValues } from '../../helpers/answerFields'
import type { AuditSurvey } from '../../types/Audits'
import { Questions } from './Questions'
import { SurveyHeading } from './SurveyHeading'

/** An answered audit, to read. */
export function CompletedAnswers({ survey, label }: { survey: AuditSurvey; label: Label }) {
  const { currentLanguageCode } = useLanguage()
  const { control } = useForm({ values: toAnswerValues(survey) })
  const [today] = useState(() => new Date())
  const date = formatDate(survey.response?.submitDate || today, currentLanguageCode)
  return (
    <>
      <Notification
        look={NotificationLook.SUCCESS}
        icon={<StatusCheckCircleIcon width={20} height={20} />}
        title={`${label('Ref: form complete')} ${date}`}
      />
      <SurveyHeading survey={survey} label={label} />
      <Questions items={survey.questions} isComplete {...{ control, label }} />
    </>
  )
}
