/*
 * Joins a toggle button to a panel whose code is fetched on demand. The open state lives here: the
 * button flips it, and the panel changes it through onOpenChange. The element around both is the
 * anchor that the panel is placed against.
 */
import { useRef, useState } from 'react'
import { MoreIcon } from '@/assets/icons/legacy/MoreIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { lazyPart } from '@/helpers/lazyPart'
import tileStyles from './Tile.module.css'
import { PopoverPosition, type TileAction } from './types'

/** Loaded when a panel first opens. If that fails, the page works without it. */
const ActionsPanel = lazyPart(() => import('./ActionsPanel'))

interface ButtonPopoverListProps {
  list?: TileAction[]
  srOnlyText?: string | undefined
  popoverPosition?: PopoverPosition | undefined
  'data-testid'?: string
}

/** A button that opens a panel of labelled actions. */
export function ButtonPopoverList({
  list = [],
  srOnlyText = 'more actions',
  popoverPosition = PopoverPosition.default,
  'data-testid': testId = 'button-popover-list',
}: ButtonPopoverListProps) {
  const toggle = useRef<HTMLDivElement>(null)
  const [isOpen, setIsOpen] = useState(false)
  // Never returns to false, so the panel stays mounted after it closes, and its code isn't
  // requested before the first press.
  const [wasOpened, setWasOpened] = useState(false)

  const switchPanel = () => {
    // React applies both changes in one render, so the first press mounts the panel already open.
    setIsOpen(!isOpen)
    setWasOpened(true)
  }

  return (
    <div ref={toggle}>
      <Button
        look={ButtonLook.TERTIARY}
        className={tileStyles.iconAction}
        srOnlyText={srOnlyText}
        active={isOpen}
        aria-expanded={isOpen}
        data-testid={testId}
        onClick={switchPanel}
      >
        <MoreIcon />
      </Button>
      {wasOpened && (
        <ActionsPanel
          list={list}
          name={srOnlyText}
          position={popoverPosition}
          triggerRef={toggle}
          isOpen={isOpen}
          onOpenChange={setIsOpen}
          data-testid={testId}
        />
      )}
    </div>
  )
}
