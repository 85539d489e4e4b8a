import type { HTMLAttributes, MouseEvent, ReactNode } from 'react'
import type { ButtonProps } from '@/components/atoms/Button/Button'

export const TileVariant = { STANDARD: 'standard', BIG: 'big' } as const
export type TileVariant = (typeof TileVariant)[keyof typeof TileVariant]

export const TagType = { TAG: 'tag', CHIP: 'chip' } as const
export type TagType = (typeof TagType)[keyof typeof TagType]

export const TagLook = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  SUCCESS: 'success',
  WARNING: 'warning',
  DANGER: 'danger',
  DARK: 'dark',
  LIGHT: 'light',
} as const
export type TagLook = (typeof TagLook)[keyof typeof TagLook]

export const PopoverPosition = { default: 'default', bottom: 'bottom' } as const
export type PopoverPosition = (typeof PopoverPosition)[keyof typeof PopoverPosition]

export interface TileTag {
  /** The text; it has to be unique among the tags of one list. */
  name: string
  icon?: ReactNode
  color?: TagLook
  /** Shown instead of the name, by tags only. */
  element?: ReactNode
}

export interface TileAction extends Omit<ButtonProps, 'name' | 'children'> {
  /** The accessible name of the action's button, and its text in the "more actions" panel. */
  name: string
  icon?: ReactNode
  /** Names of the same button in other tiles. It is as wide as the longest of them. */
  otherNames?: string[]
  /** Rendered instead of the standard button, except in the "more actions" panel. */
  customAction?: ReactNode
}

export interface TileProps extends Omit<HTMLAttributes<HTMLDivElement>, 'title' | 'onClick'> {
  title?: ReactNode
  /** The path or external URL that a press opens. It makes the tile a link. */
  to?: string | undefined
  /** Called when `to` opens, also in another tab. */
  onOpen?: () => void
  oneLineTile?: boolean
  variant?: TileVariant
  description?: ReactNode
  /** Limits `description` and `belowTitle` to one line instead of three. */
  oneLineDescription?: boolean
  belowTitle?: ReactNode
  belowDescription?: ReactNode
  /** Text before the children, such as a price. Only shown with children. */
  childText?: ReactNode
  strikethroughChildText?: ReactNode
  image?: ReactNode
  cornerContent?: ReactNode
  onCornerClick?: (event: MouseEvent<HTMLElement>) => void
  /** Keeps clicks on the corner from reaching the tile, also without `onCornerClick`. */
  preventBubblingForCorner?: boolean
  isHighlight?: boolean
  customContent?: ReactNode
  chips?: TileTag[]
  stickers?: TileTag[]
  tags?: TileTag[]
  actions?: TileAction[]
  /** From this number of actions on, all but the first move into the "more actions" panel; 0 moves all. */
  actionsCollapseAfter?: number
  /** Shows the actions' names on their buttons. */
  actionsWithLabel?: boolean
  popoverPosition?: PopoverPosition
  moreActionText?: string
  /** With `to`, it opens the page itself if the user stays in this tab. */
  onClick?: ((event: MouseEvent<HTMLElement>) => void) | undefined
  fullChildrenHeight?: boolean
  dark?: boolean
  /** Shows a spinner instead of the actions. */
  isLoading?: boolean
  focusOnRender?: boolean
  'data-testid'?: string
}
