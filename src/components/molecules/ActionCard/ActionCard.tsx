/*
 * Lays out a card with a bold text, an optional second line and a picture beside them, above a
 * button of full width. The caller's `data-testid` goes to the button, not to the card; the two
 * texts have fixed test ids.
 */
import type { ReactNode } from 'react'
import { Button } from '@/components/atoms/Button/Button'
import { Title, TitleSize } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import styles from './ActionCard.module.css'

interface ActionCardProps {
  text: string
  subText?: string
  image?: ReactNode
  buttonText: string
  onActionButtonClick: () => void
  /** Puts the picture before the text. */
  reversedLayout?: boolean
  'data-testid'?: string
}

export function ActionCard({
  text,
  subText,
  image,
  buttonText,
  onActionButtonClick,
  reversedLayout = false,
  'data-testid': testId,
}: ActionCardProps) {
  // Placed either before or after the text, so the order in the document follows `reversedLayout`,
  // not just the look. The wrapper is there even without an image.
  const picture = <div className={styles.picture}>{image}</div>
  return (
    <Card>
      <div className={styles.row}>
        {reversedLayout && picture}
        <div className={styles.text}>
          <Title size={TitleSize.BODYMBOLD} data-testid="action-card-title">
            {text}
          </Title>
          {subText && (
            <Title size={TitleSize.BODYSDEFAULT} data-testid="action-card-subtext">
              {subText}
            </Title>
          )}
        </div>
        {!reversedLayout && picture}
      </div>
      <Button fullWidth onClick={onActionButtonClick} data-testid={testId}>
        {buttonText}
      </Button>
    </Card>
  )
}
