import { useEffect, useEffectEvent, useRef, type ReactNode, type RefObject } from 'react'
import { Popover } from 'react-aria-components/Popover'
import styles from './Popover.module.css'

interface PopoverPanelProps {
  triggerRef: RefObject<Element | null>
  isOpen: boolean
  onClickOutside: (() => void) | undefined
  children: ReactNode
}

/** Covers nothing but its own place: a layer over the page would end the hovering that opened the panel. */
export default function PopoverPanel({ onClickOutside, ...props }: PopoverPanelProps) {
  const panel = useRef<HTMLElement>(null)
  const closeFromOutside = useEffectEvent(({ target }: PointerEvent) => {
    if (!panel.current?.contains(target as Node)) onClickOutside?.()
  })
  const { isOpen } = props
  useEffect(() => {
    if (!isOpen) return undefined
    const onPress = (event: PointerEvent) => closeFromOutside(event)
    document.addEventListener('pointerdown', onPress)
    return () => document.removeEventListener('pointerdown', onPress)
  }, [isOpen])

  return <Popover {...props} ref={panel} isNonModal placement="top" className={styles.panel} />
}
