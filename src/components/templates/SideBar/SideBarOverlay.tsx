/*
 * Shows the side bar content in a modal dialog that the caller opens and closes through `closed`.
 * The overlay keeps no open state of its own: each way of closing ends in `closeSidebar`, and the
 * caller must then set `closed`. The touch handlers keep the start of a gesture in a ref between
 * two events.
 */
import { useRef, type MouseEvent, type TouchEvent } from 'react'
import { Dialog } from 'react-aria-components/Dialog'
import { Modal } from 'react-aria-components/Modal'
import { Close20Icon } from '@/assets/icons/legacy/Close20Icon'
import { IconButton } from '@/components/atoms/IconButton/IconButton'
import { ModalOverlay } from '@/components/atoms/Overlay/ModalOverlay'
import { useLabel } from '@/helpers/hooks/useLabel'
import { SideBarContent } from './SideBarContent'
import { SideBarHeader } from './SideBarHeader'
import type { SideBarModel } from './sideBarModel'
import styles from './SideBar.module.css'

/**
 * In CSS pixels, the unit of `clientX`. A swipe of exactly this length does not close.
 */
const CLOSING_SWIPE = 150

export interface SideBarOverlayProps {
  model: SideBarModel
  title: string
  closed: boolean
  closeSidebar: () => void
  'data-testid'?: string
}

/** Slides in over the page. It closes on a choice, going back, Escape, a press outside, or a swipe to the left. */
export function SideBarOverlay({
  model,
  title,
  closed,
  closeSidebar,
  'data-testid': testId = 'sidebar',
}: SideBarOverlayProps) {
  const label = useLabel()
  const swipe = useSwipeLeft(closeSidebar)

  // A press usually lands on an icon or a text inside the link, so the handler looks upwards for
  // the enclosing link. Presses on other content leave the menu open.
  const closeOnChoice = (event: MouseEvent) => {
    if ((event.target as Element).closest('a')) closeSidebar()
  }

  return (
    <ModalOverlay
      {...swipe}
      onClick={closeOnChoice}
      isDismissable
      isOpen={!closed}
      onOpenChange={isOpen => !isOpen && closeSidebar()}
      className={styles.backdrop}
    >
      <Modal className={styles.panel}>
        <Dialog className={styles.dialog} aria-label={title} data-testid={testId}>
          <SideBarHeader title={title}>
            <IconButton icon={Close20Icon} aria-label={label('close menu')} onClick={closeSidebar} />
          </SideBarHeader>
          <nav className={styles.dialog} aria-label={title}>
            <SideBarContent {...model} isCollapsed={false} />
          </nav>
        </Dialog>
      </Modal>
    </ModalOverlay>
  )
}

/**
 * Compares where a touch starts and ends. From x 300 to x 100 the distance is 200, which passes
 * the limit of 150; it counts if the finger moved less than 200 vertically, so that scrolling does
 * not close the menu. A swipe to the right gives a negative distance.
 */
function useSwipeLeft(onSwipe: () => void) {
  const start = useRef({ x: 0, y: 0 })
  return {
    onTouchStart({ touches }: TouchEvent) {
      const touch = touches[0]
      if (touch) start.current = { x: touch.clientX, y: touch.clientY }
    },
    onTouchEnd({ changedTouches }: TouchEvent) {
      // A lifted finger is no longer in `touches`, only in `changedTouches`.
      const touch = changedTouches[0]
      if (!touch) return
      const distance = start.current.x - touch.clientX
      if (distance > CLOSING_SWIPE && distance > Math.abs(start.current.y - touch.clientY)) onSwipe()
    },
  }
}
