/*
 * Turns a failed load into one of two notices.
 */
import { useAuditsTranslation } from '../../hooks/useAuditsTranslation'
import { AuditError } from './AuditError'
import { NotFound } from './NotFound'

interface SurveyNotLoadedProps {
  title: string
  error: object
  onRetry: () => unknown
}

/** Distinguishes an audit that doesn't exist from one that has failed to load. */
export function SurveyNotLoaded({ title, error, onRetry }: SurveyNotLoadedProps) {
  const label = useAuditsTranslation('AuditResponseForm')
  // `error` is a bare object, so `status` is looked for before it is read. Just the number 404
  // counts as unknown; an error without a status gets the general text and the retry button.
  const isUnknown = 'status' in error && error.status === 404
  return isUnknown ? (
    <NotFound title={title} label={label} />
  ) : (
    <AuditError
      title={title}
      text={label('Something went wrong, data not loaded')}
      label={label}
      onRetry={onRetry}
    />
  )
}
