import { useRef, type ReactNode } from 'react'
import { useWasOpened } from '@/helpers/hooks/useWasOpened'
import { lazyPart } from '@/helpers/lazyPart'
import styles from './Popover.module.css'

/** Loaded when a popover first opens. If that fails, the page works without it. */
const PopoverPanel = lazyPart(() => import('./PopoverPanel'))

interface PopoverProps {
  /** The anchor of the panel. */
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
