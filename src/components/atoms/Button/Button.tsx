/*
 * Renders the general button: a wrapper span holding the pressable element, its content or a
 * loader, and an outer badge. Each click passes `usePressGuard` twice. The capture handler first
 * asks whether the press is taken and otherwise cancels the browser's default action; then `press`
 * asks again, reports the click to analytics and calls the caller's `onClick`. `PressButton`
 * decides whether the element is a button or a link, and `ButtonContent` lays out icons and text.
 */
import type { ComponentProps, MouseEvent } from 'react'
import { Loader } from '@/components/atoms/Loader/Loader'
import { Size } from '@/config/constants'
import { classNames } from '@/helpers/classNames'
import { useAnalytics } from '@/helpers/hooks/Analytics/useAnalytics'
import { partId } from '@/helpers/partId'
import { ButtonContent, type ButtonContentProps } from './ButtonContent'
import { BadgePlacement, BadgePosition, ButtonLook } from './buttonTables'
import { PressButton } from './PressButton'
import { usePressGuard } from './usePressGuard'
import styles from './Button.module.css'

export { BadgePlacement, BadgePosition, ButtonLook } from './buttonTables'

export interface ButtonProps
  extends
    Partial<Omit<ButtonContentProps, 'testId'>>,
    Omit<ComponentProps<typeof PressButton>, 'children' | 'onClick'> {
  /**
   * Replaces the content with a loader. It blocks presses only after this button has been pressed:
   * one that is loading from the start still takes a first press.
   */
  loading?: boolean
  size?: Size
  /** Calls `onClick` even while `disabled`, for forms that then show what is missing. */
  isClickDisabled?: boolean
  srOnlyText?: string
  inheritStyle?: string
  fullWidth?: boolean
  /** If it returns a promise, further presses are ignored until that settles. */
  onClick?: (event: MouseEvent) => unknown
  /** Shows the pressed look. */
  active?: boolean
  analyticsKey?: string
  'data-testid'?: string
}

export function Button({
  look = ButtonLook.PRIMARY,
  children,
  affix,
  suffix,
  badge,
  badgePosition = BadgePosition.LEFT,
  badgePlacement = BadgePlacement.OUTER,
  loading = false,
  size = Size.MEDIUM,
  contentCenterAlign = false,
  disabled = false,
  isClickDisabled = false,
  alignTop,
  isMultiline = true,
  isColumn = false,
  srOnlyText,
  inheritStyle,
  className,
  fullWidth = false,
  'data-testid': testId,
  onClick,
  active,
  analyticsKey = '',
  ...rest
}: ButtonProps) {
  const { trackButtonClickEvent } = useAnalytics()
  // `disabled` reaches the element only as `aria-disabled`, so the browser still delivers clicks.
  // Refusing them is up to this guard.
  const { takesPress, press } = usePressGuard({ isRefused: disabled && !isClickDisabled, loading, onClick })
  // Text that must stay on one line also makes the button take the full width.
  const isFullWidth = fullWidth || !isMultiline
  // "Confirm" and "Confirm filters" would be read one after the other.
  const isTextRepeated = typeof children === 'string' && srOnlyText?.includes(children)

  // The order of the props matters: an `aria-label` from the caller comes in with `rest` and
  // replaces the computed one, while `aria-disabled`, the classes and the handlers follow `rest`.
  return (
    <span
      className={classNames(
        'button',
        styles.wrapper,
        badge && styles.badged,
        isFullWidth && styles.fullWidth,
      )}
      data-testid={partId(testId, 'wrapper')}
    >
      <PressButton
        aria-label={isTextRepeated ? srOnlyText : undefined}
        {...rest}
        aria-disabled={disabled}
        className={classNames(
          'bodySBold',
          styles.button,
          styles[look],
          inheritStyle,
          className,
          loading && styles.loading,
          disabled && styles.disabled,
          size === Size.SMALL && styles.small,
          isFullWidth && styles.fullWidth,
          active && styles.active,
        )}
        data-testid={testId}
        // Prevents the native submit. The browser also triggers it with a click when Enter is pressed in a field.
        onClickCapture={event => {
          // Has to run in the capture phase, before `press` marks the guard as busy. Asked
          // afterwards, `takesPress` could refuse the very press that was just accepted, and its
          // submit would be lost.
          if (!takesPress()) event.preventDefault()
        }}
        onClick={event =>
          press(() => {
            // Runs inside `press`, so refused presses are not reported. The result of `onClick` is
            // returned so that the guard can wait for its promise.
            trackButtonClickEvent(rest.id ?? '', { 'analytics-key': analyticsKey, 'test-id': testId })
            return onClick?.(event)
          })
        }
      >
        {loading ? (
          <Loader data-testid={testId} />
        ) : (
          <ButtonContent
            {...{ affix, suffix, badge, badgePosition, badgePlacement, look }}
            {...{ contentCenterAlign, alignTop, isMultiline, isColumn, testId }}
          >
            {children}
          </ButtonContent>
        )}
        {srOnlyText && <span className="sr-only">{srOnlyText}</span>}
      </PressButton>
      {badge && badgePlacement === BadgePlacement.OUTER && (
        <span
          className={classNames(styles.badge, styles[badgePosition])}
          data-testid={partId(testId, 'outer-badge')}
        >
          {badge}
        </span>
      )}
    </span>
  )
}
Button.displayName = 'Button'
