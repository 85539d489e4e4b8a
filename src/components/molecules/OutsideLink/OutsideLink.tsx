/*
 * Shows a single link as a list with one item inside a card, with the given text or a general
 * label.
 */
import { Card } from '@/components/molecules/Card/Card'
import { List } from '@/components/molecules/List/List'
import { useLabel } from '@/helpers/hooks/useLabel'
import styles from './OutsideLink.module.css'

interface OutsideLinkProps {
  url: string
  /**
   * Null, undefined and an empty string all lead to the general label.
   */
  text?: string | null | undefined
}

/** A card with the external link of an article or event. */
export function OutsideLink({ url, text }: OutsideLinkProps) {
  const label = useLabel()
  // The link always gets some text, and the emphasis sets the general label apart from a text of
  // its own.
  const shownText = text ? (
    <span className={styles.text}>{text}</span>
  ) : (
    <em className={styles.text}>{label('Ref: External link')}</em>
  )
  return (
    <Card>
      <List items={[{ id: 'externalLink', externalPath: url, label: shownText }]} />
    </Card>
  )
}
