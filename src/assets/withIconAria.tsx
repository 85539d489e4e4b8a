import type { ComponentType } from 'react'
import type { DrawingProps } from './drawing'

/** Names an icon by its label or title, and hides it from screen readers when it has neither. */
export function withIconAria(Icon: ComponentType<DrawingProps>) {
  return function NamedIcon(props: DrawingProps) {
    const label = props['aria-label'] || props.title
    return <Icon aria-label={label} aria-hidden={!label} {...props} />
  }
}
