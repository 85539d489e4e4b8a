import type { ComponentType, CSSProperties } from 'react'
import type { DrawingProps } from '@/assets/drawing'
import { CongrateIcon } from '@/assets/icons/legacy/CongrateIcon'
import { InterestingIcon } from '@/assets/icons/legacy/InterestingIcon'
import { LikeIcon } from '@/assets/icons/legacy/LikeIcon'
import { LoveIcon } from '@/assets/icons/legacy/LoveIcon'
import type { ReactionType } from '@/helpers/reactions.helpers'

interface ReactionVisual {
  icon: ComponentType<DrawingProps>
  /** Hands the kind's colours to the styles of the element that gets them. */
  colours: CSSProperties
}

const visual = (icon: ReactionVisual['icon'], colour: string): ReactionVisual => ({
  icon,
  colours: {
    '--reaction-colour': `rgb(var(${colour}))`,
    '--reaction-tint': `rgb(var(${colour}) / 12%)`,
  } as CSSProperties,
})

export const reactionVisuals: Record<ReactionType, ReactionVisual> = {
  LIKE: visual(LikeIcon, '--like-color'),
  LOVE: visual(LoveIcon, '--love-color'),
  INTERESTING: visual(InterestingIcon, '--interesting-color'),
  CONGRATE: visual(CongrateIcon, '--congrate-color'),
}
