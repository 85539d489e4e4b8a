import { useEffect, useEffectEvent, useRef, type ReactNode, type RefObject } from 'react'
// oxlint-disable-next-line no-restricted-imports -- it shows by itself and goes with the mouse, so it is nothing to go back from
import { Popover } from 'react-aria-components/Popover'
import styles from './Popover.module.css'

export interface PopoverPanelProps {
  triggerRef: RefObject<Element | null>
  isOpen: boolean
  onClickOutside: (() => void) | undefined
  children: ReactNode
}

/** Non-modal, because an underlay that covers the page would end the hover that opened the panel. */
export default function PopoverPanel({ onClickOutside, children, ...props }: PopoverPanelProps) {
  const isPressOutside = useRef(false)
  const endPress = useEffectEvent(() => {
    if (isPressOutside.current) onClickOutside?.()
  })
  const { isOpen } = props
  useEffect(() => {
    if (!isOpen) return undefined
    const startPress = () => {
      isPressOutside.current = true
    }
    const finishPress = () => endPress()
    // In the capture phase, because buttons stop the propagation of pointer events.
    document.addEventListener('pointerdown', startPress, true)
    document.addEventListener('pointerup', finishPress, true)
    return () => {
      isPressOutside.current = false
      document.removeEventListener('pointerdown', startPress, true)
      document.removeEventListener('pointerup', finishPress, true)
    }
  }, [isOpen])

  return (
    <Popover {...props} isNonModal placement="top" className={styles.panel}>
      {/* React also reports presses in a dialog that the content has opened, though that is elsewhere in the DOM. */}
      <div onPointerDownCapture={() => (isPressOutside.current = false)}>{children}</div>
    </Popover>
  )
}
