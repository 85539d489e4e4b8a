import type { Label } from '@/helpers/hooks/useLabel'
import { AuditError } from './AuditError'

/** Shown instead of an audit with a question type that this client doesn't know. */
export const UnsupportedQuestionType = ({ title, label }: { title: string; label: Label }) => (
  <AuditError title={title} text={label('Ref: Unsupported elements')} label={label} />
)
