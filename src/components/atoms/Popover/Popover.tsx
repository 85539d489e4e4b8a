import { lazy, Suspense, useRef, useState, type ReactNode } from 'react'
import styles from './Popover.module.css'

const PopoverPanel = lazy(() => import('./PopoverPanel'))

interface PopoverProps {
  /** What the panel is anchored to. */
  children?: ReactNode
  isOpen: boolean
  content: ReactNode
  onClickOutside?: () => void
}

export function Popover({ children, isOpen, content, onClickOutside }: PopoverProps) {
  const anchor = useRef<HTMLSpanElement>(null)
  const [wasOpened, setWasOpened] = useState(isOpen)
  if (isOpen && !wasOpened) setWasOpened(true)
  return (
    <>
      <span ref={anchor} className={styles.anchor}>
        {children}
      </span>
      {wasOpened && (
        <Suspense>
          <PopoverPanel triggerRef={anchor} isOpen={isOpen} onClickOutside={onClickOutside}>
            {content}
          </PopoverPanel>
        </Suspense>
      )}
    </>
  )
}
