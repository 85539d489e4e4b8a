/*
 * Fills the place of a widget with a framed message made of an icon, a title and a button, under
 * an optional heading. It keeps no state: the message parts go unchanged to `InfoMessage`, and the
 * heading's props to `Title`.
 */
import type { ComponentProps, ReactNode } from 'react'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { InfoMessage } from '@/components/molecules/InfoMessage/InfoMessage'
import { classNames } from '@/helpers/classNames'
import styles from './WidgetPlaceholder.module.css'

interface WidgetPlaceholderProps {
  icon?: ReactNode
  title?: ReactNode
  button?: ReactNode
  /**
   * Spread after the defaults, so it can replace the tag, the size and `data-cy`. Without it, the
   * heading's wrapper is left out too.
   */
  overTitle?: ComponentProps<typeof Title>
  'data-cy'?: string
  'data-testid'?: string
}

export function WidgetPlaceholder({
  icon,
  title,
  button,
  overTitle,
  'data-cy': dataCy = 'widget-placeholder',
  'data-testid': testId = 'widget-placeholder',
}: WidgetPlaceholderProps) {
  return (
    <div
      className={classNames('widgetPlaceholderWrapper', styles.placeholder)}
      data-cy={dataCy}
      data-testid={testId}
    >
      {overTitle && (
        <div className="mb-M">
          <Title
            tag={TitleTag.H2}
            size={TitleSize.HEADLINEXS}
            data-cy="widget-placeholder-overtitle"
            {...overTitle}
          />
        </div>
      )}
      <div className={styles.frame}>
        <InfoMessage icon={icon} title={title} button={button} data-cy="widget-placeholder-infomessage" />
      </div>
    </div>
  )
}
