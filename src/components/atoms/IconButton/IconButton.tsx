import { useId, type ComponentType, type MouseEvent, type Ref } from 'react'
import { Button, type ButtonProps } from 'react-aria-components/Button'
import type { DrawingProps } from '@/assets/drawing'
import { classNames } from '@/helpers/classNames'
import styles from './IconButton.module.css'

interface IconButtonProps extends Pick<
  ButtonProps,
  'preventFocusOnPress' | 'aria-pressed' | 'aria-expanded' | 'onFocus'
> {
  icon: ComponentType<DrawingProps>
  iconProps?: DrawingProps & { 'data-cy'?: string }
  'aria-label': string
  /** What screen readers add to the name. */
  description?: string
  onClick?: (event: MouseEvent) => void
  className?: string
  ref?: Ref<HTMLButtonElement>
  'data-cy'?: string
  'data-testid'?: string
}

/** A small icon with a finger-sized place to press. */
export function IconButton({ icon: Icon, iconProps, description, className, ...rest }: IconButtonProps) {
  const descriptionId = useId()
  return (
    <Button
      className={classNames(styles.iconButton, className)}
      aria-describedby={description && descriptionId}
      {...rest}
    >
      <Icon aria-hidden width={20} height={20} {...iconProps} />
      {description && (
        <span id={descriptionId} className="sr-only">
          {description}
        </span>
      )}
    </Button>
  )
}
