/*
 * Fills `AuditError` with a fixed text and offers no retry.
 */
import type { Label } from '@/helpers/hooks/useLabel'
import { AuditError } from './AuditError'

export const NotFound = ({ title, label }: { title: string; label: Label }) => (
  <AuditError title={title} text={label('Ref: Not found text')} label={label} />
)
