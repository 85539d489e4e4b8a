/*
 * Lays out the inside of a button: a leading affix, the label and a trailing suffix, each left out
 * when empty. The props choose the classes for alignment, direction and wrapping. A badge is drawn
 * here only when it is placed `INNER` and there is an affix to hold it; `Button` draws the `OUTER`
 * one itself.
 */
import type { ComponentType, ReactNode } from 'react'
import type { DrawingProps } from '@/assets/drawing'
import { classNames } from '@/helpers/classNames'
import { partId } from '@/helpers/partId'
import { BadgePlacement, type BadgePosition, type ButtonLook } from './buttonTables'
import styles from './Button.module.css'

/** An icon component, which gets the button's colour, or a text. */
type ButtonIcon = ComponentType<DrawingProps> | string | null

export interface ButtonContentProps {
  children?: ReactNode
  affix?: ButtonIcon
  suffix?: ButtonIcon
  badge?: string
  badgePosition: BadgePosition
  badgePlacement: BadgePlacement
  look: ButtonLook
  contentCenterAlign: boolean
  alignTop?: boolean
  isMultiline: boolean
  isColumn: boolean
  testId: string | undefined
}

/**
 * Returns texts and empty values as they are and turns a component into an icon. The icon is
 * hidden from screen readers, so the button's name has to come from its text or label.
 */
const draw = (Icon: ButtonIcon | undefined, look: ButtonLook) =>
  typeof Icon === 'string' || !Icon ? Icon : <Icon aria-hidden className={`${styles.icon} icon_${look}`} />

/**
 * Tells `undefined` from `null`. With neither icon given, the content is centred; with an `affix`
 * of `null` and no suffix it gets no alignment class, because the first test fails and nothing is
 * there to spread.
 */
function alignment({ affix, suffix, contentCenterAlign }: ButtonContentProps) {
  if (contentCenterAlign || (affix === undefined && suffix === undefined)) return styles.centred
  return (affix || suffix) && styles.spread
}

export function ButtonContent(props: ButtonContentProps) {
  const { children, affix, suffix, badge, badgePosition, badgePlacement, look, testId } = props
  return (
    <span
      className={classNames(
        'buttonContent',
        styles.content,
        alignment(props),
        props.alignTop && styles.top,
        props.isColumn && styles.column,
      )}
      data-testid={partId(testId, 'content')}
    >
      {affix && (
        <span className={styles.affix}>
          {draw(affix, look)}
          {badge && badgePlacement === BadgePlacement.INNER && (
            <span
              className={classNames(styles.badge, styles.inner, styles[badgePosition])}
              data-testid={partId(testId, 'badge-inner')}
            >
              {badge}
            </span>
          )}
        </span>
      )}
      {children && (
        <span
          className={classNames(styles.label, !props.isMultiline && styles.oneLine)}
          data-testid={partId(testId, 'children')}
        >
          {children}
        </span>
      )}
      {suffix && <span className={styles.suffix}>{draw(suffix, look)}</span>}
    </span>
  )
}
