import { useRef, useState, type MouseEvent } from 'react'
import { Dialog } from 'react-aria-components/Dialog'
import { Popover } from 'react-aria-components/Popover'
import { MoreIcon } from '@/assets/icons/legacy/MoreIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ownControls } from './activation'
import styles from './ButtonPopoverList.module.css'
import tileStyles from './Tile.module.css'
import { PopoverPosition, type TileAction } from './types'

/** By this much the panel covers its button, unless it opens below it. */
const TOGGLE_HEIGHT = 40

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

  const choose = (action: TileAction, event: MouseEvent) => {
    setIsOpen(false)
    action.onClick?.(event)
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
        onClick={() => setIsOpen(!isOpen)}
      >
        <MoreIcon />
      </Button>
      <Popover
        triggerRef={toggle}
        isOpen={isOpen}
        onOpenChange={setIsOpen}
        placement="bottom end"
        offset={popoverPosition === PopoverPosition.bottom ? 4 : -TOGGLE_HEIGHT}
        className={styles.panel}
      >
        <Dialog aria-label={srOnlyText} className={styles.list} {...ownControls}>
          {list.map((action, index) => (
            <Button
              key={action.name}
              look={ButtonLook.TERTIARY}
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
      </Popover>
    </div>
  )
}
