import { useRef, type ReactNode } from 'react'
import { useWasOpened } from '@/helpers/hooks/useWasOpened'
import { lazyPart } from '@/helpers/lazyScreen'
import styles from './Popover.module.css'

/** Comes when a panel first opens; the page can do without when it does not load. */
const PopoverPanel = lazyPart(() => import('./PopoverPanel'))

interface PopoverProps {
  /** What the panel is anchored to. */
  children?: ReactNode
  isOpen: boolean
  content: ReactNode
  onClickOutside?: () => void
}

export function Popover({ children, isOpen, content, onClickOutside }: PopoverProps) {
  const anchor = useRef<HTMLSpanElement>(null)
  const wasOpened = useWasOpened(isOpen)
  return (
    <>
      <span ref={anchor} className={styles.anchor}>
        {children}
      </span>
      {wasOpened && (
        <PopoverPanel triggerRef={anchor} isOpen={isOpen} onClickOutside={onClickOutside}>
          {content}
        </PopoverPanel>
      )}
    </>
  )
}
