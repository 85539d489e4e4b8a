import { ChevronRightIcon } from '@/assets/icons/legacy/ChevronRightIcon'
import { List } from '@/components/molecules/List/List'
import { Modal } from '@/components/molecules/Modal/Modal'
import { useLabel } from '@/helpers/hooks/useLabel'
import { bridge } from '@/native'
import { toast } from '@/telemetry/toast'

export type FileSource = 'photo' | 'file'

interface FileSourceModalProps {
  isOpen: boolean
  onDismiss: () => void
  onChoose: (source: FileSource) => void
}

const isCameraDenied = async () => {
  const permission = await bridge.camera.requestPermission().catch(() => undefined)
  return permission === 'denied'
}

export function FileSourceModal({ isOpen, onDismiss, onChoose }: FileSourceModalProps) {
  const label = useLabel()

  const takePicture = async () => {
    if (await isCameraDenied())
      toast.error(label('Access to camera was denied. Please allow access and try again'), {
        toastId: 'denied-camera-error-toast',
      })
    else onChoose('photo')
  }

  const icons = [{ icon: ChevronRightIcon, endIcon: true }]
  return (
    <Modal
      isOpen={isOpen}
      title={label('Add an attachment')}
      onDismiss={onDismiss}
      data-testid="add-attachment-modal"
    >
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
    </Modal>
  )
}
