/*
 * Places the alert dialog in a modal overlay inside the portal element and turns the ways of
 * dismissing into calls of `onDismiss`. Escape arrives through `onOpenChange`, a press on the
 * backdrop through `dismissFromBackdrop`, and `disableCloseOnClickAway` turns off both. Without
 * the portal nothing is drawn.
 */
import { useSyncExternalStore, type MouseEvent } from 'react'
import { Modal } from 'react-aria-components/Modal'
import { ModalOverlay } from '@/components/atoms/Overlay/ModalOverlay'
import { isolatedLayer } from '../Modal/isolatedLayer'
import { AlertDialog, type AlertDialogProps } from './AlertDialog'
import styles from './Alert.module.css'

export interface AlertProps extends AlertDialogProps {
  isOpen: boolean
  portalId?: string
  disableCloseOnClickAway?: boolean
}

/**
 * Never reports a change, so a portal added later is found only when the alert renders again.
 */
const ignoreChanges = () => () => undefined

/** The portal's element. `useSyncExternalStore` reads it again after mounting, as both may be mounted together. */
const usePortal = (portalId: string) =>
  useSyncExternalStore(ignoreChanges, () => document.getElementById(portalId))

export default function AlertLayer({
  isOpen,
  portalId = 'alert-portal',
  disableCloseOnClickAway = false,
  ...dialog
}: AlertProps) {
  const { onDismiss } = dialog
  const portal = usePortal(portalId)
  if (!portal) return null

  // Presses inside the dialog bubble up to the overlay too. Their target is then a descendant, not
  // the overlay itself, so they are ignored.
  const dismissFromBackdrop = (event: MouseEvent) => {
    const isBackdrop = event.target === event.currentTarget
    // The backdrop still gets presses while it fades out.
    if (isOpen && isBackdrop && !disableCloseOnClickAway) onDismiss?.()
  }

  return (
    <ModalOverlay
      className={styles.overlay}
      isOpen={isOpen}
      onOpenChange={() => onDismiss?.()}
      isKeyboardDismissDisabled={disableCloseOnClickAway}
      onMouseDown={dismissFromBackdrop}
      render={isolatedLayer}
      UNSTABLE_portalContainer={portal}
    >
      <Modal className={styles.modal}>
        <AlertDialog {...dialog} />
      </Modal>
    </ModalOverlay>
  )
}
