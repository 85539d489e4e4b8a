import type { Label } from '@/helpers/hooks/useLabel'
import { AuditError } from './AuditError'

/** Takes the place of an audit that asks what this client can't. */
export const UnsupportedQuestionType = ({ title, label }: { title: string; label: Label }) => (
  <AuditError title={title} text={label('Ref: Unsupported elements')} label={label} />
)
