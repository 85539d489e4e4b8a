/*
 * Asks whether a new file comes from the camera or from the device, and hands the answer to
 * `onChoose`. For the camera it first requests permission: a denial shows a toast and leaves the
 * list as it is, otherwise the choice goes through at once or after a second press. `FileUploader`
 * opens this modal on Android and starts the system's picker from `onChoose`.
 */
import { useState } from 'react'
import { ChevronRightIcon } from '@/assets/icons/legacy/ChevronRightIcon'
import { Button } from '@/components/atoms/Button/Button'
import { List } from '@/components/molecules/List/List'
import { Modal } from '@/components/molecules/Modal/Modal'
import { useLabel } from '@/helpers/hooks/useLabel'
import { bridge } from '@/native'
import { toast } from '@/telemetry/toast'

export type FileSource = 'photo' | 'file'

interface FileSourcesProps {
  /**
   * Opens the system's picker, so it has to be called while a press by the user still counts.
   */
  onChoose: (source: FileSource) => void
}

interface FileSourceModalProps extends FileSourcesProps {
  isOpen: boolean
  onDismiss: () => void
}

/**
 * Only a clear "denied" stops the user. If the request itself fails, the result is undefined and
 * the picker is still tried.
 */
const isCameraDenied = async () => {
  const permission = await bridge.camera.requestPermission().catch(() => undefined)
  return permission === 'denied'
}

function FileSources({ onChoose }: FileSourcesProps) {
  const label = useLabel()
  const [needsPress, setNeedsPress] = useState(false)

  const takePicture = async () => {
    if (await isCameraDenied())
      toast.error(label('Access to camera was denied. Please allow access and try again'), {
        toastId: 'denied-camera-error-toast',
      })
    // Browsers open the camera only within seconds of a press. If the permission prompt took longer, the user has to
    // press again.
    else if (navigator.userActivation.isActive) onChoose('photo')
    else setNeedsPress(true)
  }

  // Replaces the list after a slow permission prompt. The new press calls `onChoose` directly,
  // with nothing awaited in between.
  if (needsPress) {
    return (
      <Button fullWidth contentCenterAlign onClick={() => onChoose('photo')}>
        {label('Take a picture')}
      </Button>
    )
  }
  const icons = [{ icon: ChevronRightIcon, endIcon: true }]
  return (
    <List
      items={[
        {
          id: 'photo',
          label: label('Take a picture'),
          icons,
          action: takePicture,
          'data-testid': 'take-a-picture-item',
        },
        {
          id: 'file',
          label: label('Add a file from your device'),
          icons,
          action: () => onChoose('file'),
          'data-testid': 'add-a-file-from-your-device-item',
        },
      ]}
      data-testid="file-uploader-list"
    />
  )
}

export function FileSourceModal({ isOpen, onDismiss, onChoose }: FileSourceModalProps) {
  const label = useLabel()
  return (
    <Modal
      isOpen={isOpen}
      title={label('Add an attachment')}
      onDismiss={onDismiss}
      data-testid="add-attachment-modal"
    >
      <FileSources onChoose={onChoose} />
    </Modal>
  )
}
