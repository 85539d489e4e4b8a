/*
 * Gives each reaction its icon and colours, shared by the button, the options and the icons. The
 * colours travel as CSS variables in `style`, so a stylesheet can use them without knowing the
 * reaction.
 */
import type { ComponentType, CSSProperties } from 'react'
import type { DrawingProps } from '@/assets/drawing'
import { CongrateIcon } from '@/assets/icons/legacy/CongrateIcon'
import { InterestingIcon } from '@/assets/icons/legacy/InterestingIcon'
import { LikeIcon } from '@/assets/icons/legacy/LikeIcon'
import { LoveIcon } from '@/assets/icons/legacy/LoveIcon'
import type { ReactionType } from '@/helpers/reactions.helpers'

interface ReactionVisual {
  icon: ComponentType<DrawingProps>
  /** CSS variables with the reaction's colours, for the `style` of the element that shows it. */
  colours: CSSProperties
}

/**
 * The variable named by `colour` must hold bare channels separated by spaces, such as `255 0 0`,
 * to fit into `rgb()` with an opacity. The cast is needed because `CSSProperties` doesn't know
 * custom properties.
 */
const visual = (icon: ReactionVisual['icon'], colour: string): ReactionVisual => ({
  icon,
  colours: {
    '--reaction-colour': `rgb(var(${colour}))`,
    '--reaction-tint': `rgb(var(${colour}) / 12%)`,
  } as CSSProperties,
})

/**
 * The `Record` type makes a new `ReactionType` without an entry here a type error.
 */
export const reactionVisuals: Record<ReactionType, ReactionVisual> = {
  LIKE: visual(LikeIcon, '--like-color'),
  LOVE: visual(LoveIcon, '--love-color'),
  INTERESTING: visual(InterestingIcon, '--interesting-color'),
  CONGRATE: visual(CongrateIcon, '--congrate-color'),
}
