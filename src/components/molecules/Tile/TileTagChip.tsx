/*
 * Renders a small label with an optional icon, styled by one class for its type and one for its
 * colour.
 */
import type { ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import { TagLook, TagType } from './types'
import styles from './TileTagChip.module.css'

interface TileTagChipProps {
  name: string
  icon?: ReactNode
  variant?: TagType
  color?: TagLook | undefined
  /** Shown instead of the name. */
  element?: ReactNode
  'data-testid'?: string
}

export function TileTagChip({
  name,
  icon,
  variant = TagType.TAG,
  color = TagLook.SECONDARY,
  element,
  'data-testid': testId = 'tag',
}: TileTagChipProps) {
  // `??` falls back to the name only for null or undefined, so an empty string as `element` hides
  // the name.
  return (
    <span className={classNames(styles[variant], styles[color])} data-testid={testId}>
      {icon}
      {element ?? <span className={styles.name}>{name}</span>}
    </span>
  )
}
