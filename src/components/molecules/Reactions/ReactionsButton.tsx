/*
 * Renders the button that opens the reaction menu. Without a `userReaction` it shows the icon and
 * label from `mainButtonValues`; with one it takes that reaction's icon and colours and shows
 * `total` instead of the label.
 */
import type { ComponentProps } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { classNames } from '@/helpers/classNames'
import type { ReactionType } from '@/helpers/reactions.helpers'
import styles from './Reactions.module.css'
import { reactionVisuals } from './reactionVisuals'

type ButtonProps = ComponentProps<typeof Button>

/** Shown on the button as long as the user has not reacted. */
export interface MainButtonValues {
  icon: ButtonProps['affix']
  label: string
}

interface ReactionsButtonProps extends ButtonProps {
  userReaction?: ReactionType | null
  total?: number
  mainButtonValues: MainButtonValues
  hideLabel?: boolean
}

export function ReactionsButton({
  userReaction,
  total = 0,
  mainButtonValues: { icon, label },
  hideLabel = false,
  ...button
}: ReactionsButtonProps) {
  const visual = userReaction ? reactionVisuals[userReaction] : undefined
  // The spread follows `aria-label` and `style`, so a caller's values win. `Reactions` uses this
  // to name the button after the current choice, which matters most with `hideLabel`, when no text
  // is shown.
  return (
    <Button
      look={ButtonLook.TERTIARY}
      contentCenterAlign
      affix={visual?.icon ?? icon}
      aria-label={label}
      style={visual?.colours}
      {...button}
      className={classNames('styledButton', visual && styles.reacted)}
    >
      {!hideLabel && (userReaction ? String(total) : label)}
    </Button>
  )
}
