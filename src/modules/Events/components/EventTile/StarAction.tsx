/*
 * A star that toggles, with a hidden live region that reads out its title on first focus.
 */
import { useState } from 'react'
import { StarFilled24Icon } from '@/assets/icons/line/StarFilled24Icon'
import { StarOutlined24Icon } from '@/assets/icons/line/StarOutlined24Icon'
import { IconButton } from '@/components/atoms/IconButton/IconButton'

interface StarActionProps {
  isSelected: boolean
  /** Describes the star's state and what a press does. */
  title: string
  onClick: () => void
}

export function StarAction({ isSelected, title, onClick }: StarActionProps) {
  // Stays true once set. The region is rendered empty first, because screen readers announce
  // changes to a live region, not its initial content.
  const [isFocused, setIsFocused] = useState(false)
  // Removes the region for good after a press; otherwise the title that changes with the state
  // would be announced as well.
  const [wasPressed, setWasPressed] = useState(false)
  return (
    <>
      <IconButton
        icon={isSelected ? StarFilled24Icon : StarOutlined24Icon}
        aria-label={title}
        aria-pressed={isSelected}
        onFocus={() => setIsFocused(true)}
        onClick={() => {
          setWasPressed(true)
          onClick()
        }}
      />
      {!wasPressed && (
        <span className="sr-only" aria-live="polite">
          {isFocused && title}
        </span>
      )}
    </>
  )
}
