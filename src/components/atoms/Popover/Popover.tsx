import { useRef, type ReactNode } from 'react'
import { Popover as AriaPopover } from 'react-aria-components/Popover'
import styles from './Popover.module.css'

interface PopoverProps {
  /** What the panel is anchored to. */
  children?: ReactNode
  isOpen: boolean
  content: ReactNode
  onClickOutside?: () => void
}

export function Popover({ children, isOpen, content, onClickOutside }: PopoverProps) {
  const anchor = useRef<HTMLSpanElement>(null)
  return (
    <>
      <span ref={anchor} className={styles.anchor}>
        {children}
      </span>
      <AriaPopover
        triggerRef={anchor}
        isOpen={isOpen}
        onOpenChange={() => onClickOutside?.()}
        placement="top"
        className={styles.panel}
      >
        {content}
      </AriaPopover>
    </>
  )
}
