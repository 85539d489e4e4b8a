import { useEffect, useEffectEvent, useRef, type ReactNode, type RefObject } from 'react'
import { Popover } from 'react-aria-components/Popover'
import styles from './Popover.module.css'

export interface PopoverPanelProps {
  triggerRef: RefObject<Element | null>
  isOpen: boolean
  onClickOutside: (() => void) | undefined
  children: ReactNode
}

/** Covers nothing but its own place: a layer over the page would end the hovering that opened the panel. */
export default function PopoverPanel({ onClickOutside, children, ...props }: PopoverPanelProps) {
  const isInside = useRef(false)
  const endPress = useEffectEvent(() => {
    if (!isInside.current) onClickOutside?.()
    isInside.current = false
  })
  const { isOpen } = props
  useEffect(() => {
    if (!isOpen) return undefined
    const onPress = () => endPress()
    document.addEventListener('pointerdown', onPress)
    return () => document.removeEventListener('pointerdown', onPress)
  }, [isOpen])

  return (
    <Popover {...props} isNonModal placement="top" className={styles.panel}>
      {/* Hears also of presses in a dialog that the content has opened. */}
      <div onPointerDownCapture={() => (isInside.current = true)}>{children}</div>
    </Popover>
  )
}
