/*
 * Shows a list of actions in a popover, inside a dialog that bears the given name. The caller owns
 * the open state: isOpen, onOpenChange and triggerRef go on to the overlay unchanged, and choosing
 * an action asks for closing through the same callback.
 */
import type { MouseEvent, RefObject } from 'react'
import { Dialog } from 'react-aria-components/Dialog'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { PopoverOverlay } from '@/components/atoms/Overlay/PopoverOverlay'
import { ownControls } from './activation'
import styles from './ButtonPopoverList.module.css'
import { PopoverPosition, type TileAction } from './types'

/** How far the panel covers its button, in pixels, unless it opens below it. */
const TOGGLE_HEIGHT = 40

export interface ActionsPanelProps {
  list: TileAction[]
  name: string
  /**
   * With bottom the panel keeps 4 pixels of distance; every other value moves it up over its
   * button.
   */
  position: PopoverPosition
  triggerRef: RefObject<HTMLElement | null>
  isOpen: boolean
  onOpenChange: (isOpen: boolean) => void
  'data-testid': string
}

export default function ActionsPanel({
  list,
  name,
  position,
  'data-testid': testId,
  ...popover
}: ActionsPanelProps) {
  // Closing doesn't depend on the action, so the panel also closes for an entry that has an
  // address but no onClick.
  const choose = (action: TileAction, event: MouseEvent) => {
    popover.onOpenChange(false)
    action.onClick?.(event)
  }
  return (
    <PopoverOverlay
      {...popover}
      placement="bottom end"
      offset={position === PopoverPosition.bottom ? 4 : -TOGGLE_HEIGHT}
      className={styles.panel}
    >
      <Dialog aria-label={name} className={styles.list} {...ownControls}>
        {list.map((action, index) => (
          <Button
            key={action.name}
            look={ButtonLook.TERTIARY}
            to={action.to}
            data-testid={`${testId}-${index}`}
            onClick={event => choose(action, event)}
          >
            <span className={styles.entry}>
              {action.icon}
              {action.name}
            </span>
          </Button>
        ))}
      </Dialog>
    </PopoverOverlay>
  )
}
