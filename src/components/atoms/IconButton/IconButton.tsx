/*
 * Draws a button that shows only an icon, so its name comes from `aria-label`. A longer
 * description is put into the button as visually hidden text and tied to it by id.
 */
import { useId, type ComponentProps, type ComponentType, type MouseEvent } from 'react'
import type { DrawingProps } from '@/assets/drawing'
import { PressButton } from '@/components/atoms/Button/PressButton'
import { classNames } from '@/helpers/classNames'
import styles from './IconButton.module.css'

interface IconButtonProps extends Pick<
  ComponentProps<'button'>,
  'aria-pressed' | 'aria-expanded' | 'className' | 'onFocus' | 'ref' | 'tabIndex'
> {
  icon: ComponentType<DrawingProps>
  /**
   * Spread after the defaults, so it can replace the size of 20 by 20.
   */
  iconProps?: DrawingProps & { 'data-cy'?: string }
  'aria-label': string
  /** The accessible description, read after the name. */
  description?: string
  onClick?: (event: MouseEvent) => void
  /** Keeps the focus where it is, in a text field for example. */
  preventFocusOnPress?: boolean
  'data-cy'?: string
  'data-testid'?: string
}

export function IconButton({
  icon: Icon,
  iconProps,
  description,
  className,
  preventFocusOnPress,
  ...rest
}: IconButtonProps) {
  const descriptionId = useId()
  // Cancelling the default of `mousedown` keeps the browser from moving the focus to the button;
  // the click still comes.
  return (
    <PressButton
      className={classNames(styles.iconButton, className)}
      aria-describedby={description && descriptionId}
      onMouseDown={event => preventFocusOnPress && event.preventDefault()}
      {...rest}
    >
      <Icon aria-hidden width={20} height={20} {...iconProps} />
      {description && (
        <span id={descriptionId} className="sr-only">
          {description}
        </span>
      )}
    </PressButton>
  )
}
