import type { KeyboardEvent } from 'react'
import type { Label } from '@/helpers/hooks/useLabel'
import { QuestionComponent } from '../../components/QuestionComponent/QuestionComponent'
import type { AnswerControl } from '../../components/QuestionComponent/QuestionComponent.types'
import { getFilesField } from '../../helpers/fieldNames'
import type { AuditQuestion } from '../../types/Audits'
import styles from './AuditResponseForm.module.css'

interface QuestionsProps {
  items: AuditQuestion[]
  control: AnswerControl
  isComplete: boolean
  /** What is entered while the answer is on its way would not arrive. */
  isSending?: boolean
  /** The fields whose stored files are still being read. */
  unread?: string[]
  label: Label
}

/** An answer can't be sent again, so the Enter key in a field must not submit the form. */
function keepFromSending(event: KeyboardEvent) {
  if (event.key === 'Enter' && event.target instanceof HTMLInputElement) event.preventDefault()
}

export const Questions = ({ items, control, isComplete, isSending, unread = [], label }: QuestionsProps) => (
  <div role="presentation" className={styles.questions} inert={isSending} onKeyDown={keepFromSending}>
    {items.map(question => (
      <QuestionComponent
        key={question.id}
        question={question}
        disabled={isComplete}
        areFilesUnread={unread.includes(getFilesField(question.id))}
        {...{ control, label }}
      />
    ))}
  </div>
)
