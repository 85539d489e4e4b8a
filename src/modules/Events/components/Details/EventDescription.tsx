/*
 * Shows an event's plain description, its markdown, or both, with the plain text first.
 */
import { Card } from '@/components/molecules/Card/Card'
import { MarkdownContent } from '@/components/molecules/MarkdownContent/MarkdownContent'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import type { EventDetails } from '../../types/event'
import styles from './EventDescription.module.css'

export function EventDescription({ eventDetails }: { eventDetails: EventDetails }) {
  const { currentLanguageCode } = useLanguage()
  const { description, markdown } = eventDetails
  // Without this check an event with neither text would leave an empty card. Missing texts arrive
  // as empty strings, which count as absent here.
  if (!description && !markdown) return null
  return (
    <Card>
      <div className={styles.text}>
        {description && <p className={styles.plain}>{description}</p>}
        {markdown && <MarkdownContent language={currentLanguageCode}>{markdown}</MarkdownContent>}
      </div>
    </Card>
  )
}
