/*
 * Joins react-aria's overlay to the sheet and holds whether the modal is shown. That state follows
 * the caller's `isOpen`, but Escape, the backdrop and the sheet's buttons can turn it off without
 * asking the caller. The sheet then unmounts and reports it, which is the one path to `onDismiss`.
 */
import { useId } from 'react'
import { Modal as AriaModal } from 'react-aria-components/Modal'
import { ModalOverlay } from '@/components/atoms/Overlay/ModalOverlay'
import { useSyncedState } from '@/helpers/hooks/useSyncedState'
import { isolatedLayer } from './isolatedLayer'
import { ModalSheet, type ModalSheetProps } from './ModalSheet'
import styles from './Modal.module.css'

export interface ModalProps extends ModalSheetProps {
  id?: string
  isOpen: boolean
  /** Called when the modal has disappeared, however it was closed. */
  onDismiss?: () => void
  backdropDismiss?: boolean
}

export default function ModalLayer({
  id: givenId,
  isOpen,
  onDismiss,
  backdropDismiss = true,
  ...sheet
}: ModalProps) {
  const [isShown, setIsShown] = useSyncedState(isOpen)
  const ownId = useId()
  const id = givenId ?? ownId
  const close = () => setIsShown(false)

  return (
    <ModalOverlay
      className={styles.overlay}
      isOpen={isShown}
      onOpenChange={setIsShown}
      isDismissable={backdropDismiss}
      render={isolatedLayer}
    >
      <AriaModal className={styles.modal}>
        <ModalSheet
          {...sheet}
          id={id}
          close={close}
          onGone={() => {
            // The sheet also unmounts when the caller removes a modal that is still open.
            // `isShown` is true then, and `onDismiss` is not called.
            if (!isShown) onDismiss?.()
          }}
        />
      </AriaModal>
    </ModalOverlay>
  )
}
