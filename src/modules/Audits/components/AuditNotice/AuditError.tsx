/*
 * Lays out the page that stands in for an audit: a fixed "not found" heading, the caller's text as
 * a paragraph, and the way back to the list. `title` and `text` vary by case, while the heading
 * doesn't. `onRetry` goes straight to `BackToList`, which decides whether a retry button appears.
 */
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { ErrorPage } from '@/components/templates/ErrorPage/ErrorPage'
import { ResultHeading } from '@/components/templates/ResultColumns/ResultHeading'
import type { Label } from '@/helpers/hooks/useLabel'
import { BackToList } from './BackToList'

interface AuditErrorProps {
  title: string
  text: string
  label: Label
  /** Adds a retry button. */
  onRetry?: () => unknown
}

/** Shown instead of an audit that can't be displayed. */
export const AuditError = ({ title, text, label, onRetry }: AuditErrorProps) => (
  <ErrorPage title={title}>
    <ResultHeading>{label('Ref: Not found title')}</ResultHeading>
    <Title tag={TitleTag.PARAGRAPH}>{text}</Title>
    <BackToList label={label} onRetry={onRetry} />
  </ErrorPage>
)
