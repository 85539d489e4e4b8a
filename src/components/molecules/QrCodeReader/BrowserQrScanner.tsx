/*
 * Shows the camera's picture in a modal and passes on the codes read from it. The modal mounts its
 * content only while it is visible, so the camera starts when the video appears and stops when it
 * goes. `onClose` follows once the modal has disappeared.
 */
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react'
import { Modal } from '@/components/molecules/Modal/Modal'
import styles from './QrCodeReader.module.css'
import { scanWithCamera } from './scanWithCamera'

interface BrowserQrScannerProps {
  isOpen: boolean
  title: string | undefined
  /** Shown below the camera image. */
  children: ReactNode
  actions: ReactNode
  onRead: (text: string) => void
  onClose: () => void
}

export const BrowserQrScanner = ({
  isOpen,
  title,
  children,
  actions,
  onRead,
  onClose,
}: BrowserQrScannerProps) => (
  <Modal
    isOpen={isOpen}
    title={title}
    onDismiss={onClose}
    footer={actions && <div className={styles.actions}>{actions}</div>}
  >
    <div className={styles.browser} data-testid="browser-qr-code-container">
      <CameraPicture onRead={onRead} />
      {children}
    </div>
  </Modal>
)

/**
 * A component of its own, so that its effect runs when the video mounts inside the modal. In the
 * scanner itself, the effect could run before there is a video.
 */
function CameraPicture({ onRead }: { onRead: (text: string) => void }) {
  const video = useRef<HTMLVideoElement>(null)
  // Lets a new `onRead` take over without starting the camera again.
  const read = useEffectEvent(onRead)
  useEffect(() => (video.current ? scanWithCamera(video.current, text => read(text)) : undefined), [])
  return (
    <div id="html5qr-code-full-region" className={styles.region}>
      <video ref={video} muted playsInline />
    </div>
  )
}
