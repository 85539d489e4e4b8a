/*
 * Draws a box around its children, with an optional heading above it and another inside. `Card`
 * lays out the parts, and `CardTitle` joins icon, text and small addition into one inner heading.
 */
import type { ComponentProps, ComponentType, ReactNode } from 'react'
import { Title } from '@/components/atoms/Title/Title'
import styles from './Card.module.css'

type TitleProps = ComponentProps<typeof Title>

interface CardIcon {
  icon: ComponentType<{ className?: string }>
  /**
   * Replaces the default `icon_primary` instead of adding to it.
   */
  className?: string
}

interface CardProps {
  /** A heading above the card. */
  overTitle?: TitleProps
  /** The heading inside the card; `className` styles its text, `small` follows it in small letters. */
  title?: TitleProps & { small?: ReactNode }
  icon?: CardIcon
  children?: ReactNode
  /**
   * Goes to the outermost element, which also holds `overTitle`, not to the box itself.
   */
  className?: string
  'data-testid'?: string
}

export function Card({
  overTitle,
  title,
  icon,
  children,
  className,
  'data-testid': testId = 'card',
}: CardProps) {
  return (
    <div className={className} data-testid={testId}>
      {overTitle && (
        <div className="mb-M">
          <Title {...overTitle} />
        </div>
      )}
      <div className={styles.card}>
        {(title || icon) && (
          <div className={styles.header}>{title && <CardTitle {...title} icon={icon} />}</div>
        )}
        {children}
      </div>
    </div>
  )
}

/**
 * Takes out `className` and `small`, so that the class styles the text alone and not the icon; the
 * remaining props go to `Title` unchanged.
 */
function CardTitle({ icon, children, className, small, ...title }: CardProps['title'] & { icon?: CardIcon }) {
  const Icon = icon?.icon
  return (
    <Title {...title}>
      <span className={styles.title}>
        {Icon && (
          <span className={styles.icon}>
            <Icon className={icon.className ?? 'icon_primary'} />
          </span>
        )}
        <span className={className}>{children}</span>
        {small && <span className="bodySDefault">{small}</span>}
      </span>
    </Title>
  )
}

/**
 * Both names are the same component, so a change to `Card` reaches the users of either.
 */
export { Card as CardWithIcon }
