/*
 * Lists the inputs of an audit, one `QuestionComponent` per item in the order given. They share
 * one form control, so the answers end up in a single form.
 */
import type { Label } from '@/helpers/hooks/useLabel'
import type { AuditQuestion } from '../../types/audits'
import type { AnswerControl } from '../QuestionComponent/AnswerControl'
import { QuestionComponent } from '../QuestionComponent/QuestionComponent'
import styles from './AuditResponseForm.module.css'

interface QuestionsProps {
  items: AuditQuestion[]
  control: AnswerControl
  isComplete: boolean
  label: Label
}

/**
 * A complete audit stays visible but has its questions disabled. Ids must be unique, as they serve
 * as React keys.
 */
export const Questions = ({ items, control, isComplete, label }: QuestionsProps) => (
  <div className={styles.questions}>
    {items.map(question => (
      <QuestionComponent
        key={question.id}
        question={question}
        disabled={isComplete}
        {...{ control, label }}
      />
    ))}
  </div>
)
