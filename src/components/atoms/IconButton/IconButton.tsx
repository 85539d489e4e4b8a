import type { ComponentType, MouseEvent, Ref } from 'react'
import { Button, type ButtonProps } from 'react-aria-components/Button'
import type { DrawingProps } from '@/assets/drawing'
import { classNames } from '@/helpers/classNames'
import styles from './IconButton.module.css'

interface IconButtonProps extends Pick<
  ButtonProps,
  'preventFocusOnPress' | 'aria-pressed' | 'aria-expanded'
> {
  icon: ComponentType<DrawingProps>
  iconProps?: DrawingProps & { 'data-cy'?: string }
  'aria-label': string
  onClick?(event: MouseEvent<Element>): void
  className?: string
  ref?: Ref<HTMLButtonElement>
  'data-cy'?: string
  'data-testid'?: string
}

/** A small icon with a finger-sized place to press. */
export function IconButton({ icon: Icon, iconProps, className, ...rest }: IconButtonProps) {
  return (
    <Button className={classNames(styles.iconButton, className)} {...rest}>
      <Icon aria-hidden width={20} height={20} {...iconProps} />
    </Button>
  )
}
