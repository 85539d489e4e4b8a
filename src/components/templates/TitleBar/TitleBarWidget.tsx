/*
 * Renders an icon with a label and an optional badge, as a link or a button. The outer component
 * chooses the element and marks the current page, and the inner one draws the content, which is
 * the same for both. The window's width decides whether the label is visible, but it stays in the
 * page for screen readers.
 */
import type { ComponentType, ReactNode } from 'react'
import { useLocation } from 'react-router'
import type { DrawingProps } from '@/assets/drawing'
import { RouteLink } from '@/components/atoms/Link/RouteLink'
import { BREAKPOINTS } from '@/config/constants'
import { classNames } from '@/helpers/classNames'
import type { Label } from '@/helpers/hooks/useLabel'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import styles from './TitleBar.module.css'

interface TitleBarWidgetProps {
  /**
   * The translating function is passed in, so the widget does not fetch it itself. It is applied
   * to `labelKey` and `srOnlyText`, while `highlightText` is shown as given.
   */
  label: Label
  labelKey: string
  Icon: ComponentType<DrawingProps>
  linkTo?: string
  onClick?: () => void
  /** The text of the badge on the icon. */
  highlightText?: string
  /** The key of a text for screen readers only. */
  srOnlyText?: string
  filled?: boolean
  /** Shows the label in narrow windows, too. */
  forceToDisplayLabel?: boolean
  iconOnTheLeft?: boolean
  'data-testid'?: string
}

export function TitleBarWidget({
  linkTo,
  onClick,
  'data-testid': testId = 'titlebar-widgets',
  ...look
}: TitleBarWidgetProps) {
  const { pathname } = useLocation()
  // Compares the whole path: a widget for '/news' is active on '/news' but not on '/news/1'.
  // Without `linkTo` it is never active.
  const isActive = linkTo === pathname
  const content = <WidgetContent {...look} testId={testId} />

  let target: ReactNode
  // A link takes precedence, and `onClick` is then ignored. With neither of the two, nothing is
  // rendered.
  if (linkTo) {
    target = (
      <RouteLink to={linkTo} aria-current={isActive ? 'page' : undefined} data-testid={`${testId}-link-to`}>
        {content}
      </RouteLink>
    )
  } else if (onClick) {
    // The explicit type keeps the button from submitting a form around it.
    target = (
      <button type="button" onClick={onClick} data-testid={`${testId}-on-click`}>
        {content}
      </button>
    )
  } else return null

  return (
    <div className={classNames(styles.titleBarLink, isActive && styles.active)} data-testid={testId}>
      {target}
    </div>
  )
}

type WidgetContentProps = Omit<TitleBarWidgetProps, 'linkTo' | 'onClick' | 'data-testid'> & { testId: string }

function WidgetContent({
  label,
  labelKey,
  Icon,
  highlightText,
  srOnlyText,
  filled = false,
  forceToDisplayLabel = false,
  iconOnTheLeft = false,
  testId,
}: WidgetContentProps) {
  // `forceToDisplayLabel` can only add the label in narrow windows; false does not hide it in wide
  // ones.
  const isLabelShown = useWindowSize().width >= BREAKPOINTS.L || forceToDisplayLabel
  // The trailing space separates this text from the badge, so that they read as 'unread 99+' and
  // not as one word.
  const srText = srOnlyText && <span className="sr-only">{`${label(srOnlyText)} `}</span>
  // With a badge, the hidden text sits inside the live region, so a change of the badge is
  // announced together with its meaning. Without one, the hidden text stands alone.
  return (
    <>
      <span className={classNames(!isLabelShown && 'sr-only', iconOnTheLeft && styles.afterIcon)}>
        {label(labelKey, { textTransform: 'capitalize' })}
      </span>
      <span className={styles.iconBox}>
        <Icon
          aria-hidden
          title={label(labelKey)}
          className={classNames(styles.titleBarIcon, filled && styles.filled)}
          data-testid={`title-bar-icon-${labelKey}`}
        />
        {highlightText ? (
          <span
            className={styles.titleBarIconTag}
            aria-live="polite"
            aria-atomic
            data-testid={`${testId}-highlighted-text`}
          >
            {srText}
            <span>{highlightText}</span>
          </span>
        ) : (
          srText
        )}
      </span>
    </>
  )
}
