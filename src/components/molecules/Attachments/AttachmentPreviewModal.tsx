/*
 * Shows one attachment in a modal, as a picture or as a document icon, with a download button in
 * the footer. It is open from its first render, so the owner shows it by mounting it and learns
 * through `onClosed` that it was dismissed.
 */
import { useState } from 'react'
import { DocumentIcon } from '@/assets/icons/legacy/DocumentIcon'
import { DownloadIcon } from '@/assets/icons/legacy/DownloadIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Modal } from '@/components/molecules/Modal/Modal'
import type { Label } from '@/helpers/hooks/useLabel'
import { isImageFile, shareBase64File } from '@/helpers/misc/files'
import { getImageSrcFromInfo } from '@/helpers/misc/format'
import styles from './AttachmentPreviewModal.module.css'
import type { AttachmentPreview } from './types'

interface AttachmentPreviewModalProps {
  preview: AttachmentPreview
  label: Label
  onClosed: () => void
  'data-testid': string
}

/**
 * The heading uses the shortened title, while the picture's alternative text and the download get
 * the full one.
 */
export function AttachmentPreviewModal({
  preview: { title, previewTitle, fileData, file },
  label,
  onClosed,
  'data-testid': testId,
}: AttachmentPreviewModalProps) {
  // Pressing the picture closes the modal through this state, whereas a dismissal by the modal
  // calls `onClosed` directly. Nothing sets it back to true, so showing a preview again after such
  // a press takes a new mount.
  const [isOpen, setIsOpen] = useState(true)
  // The file name makes the id distinct: test id `photos` and file `plan.png` give
  // `photos_preview_file_content_plan.png`, and the picture adds `_img`.
  const contentId = `${testId}_preview_file_content_${file.name}`
  return (
    <Modal
      isOpen={isOpen}
      title={previewTitle}
      onDismiss={onClosed}
      footer={
        <div className={styles.footer}>
          <Button
            look={ButtonLook.SECONDARY}
            affix={DownloadIcon}
            onClick={() => shareBase64File(fileData, title)}
            data-testid="button-attachment-download"
          >
            {label('Download')}
          </Button>
        </div>
      }
    >
      <div className={styles.content} data-testid={contentId}>
        {isImageFile(file) ? (
          <button type="button" className={styles.picture} onClick={() => setIsOpen(false)}>
            <img
              src={getImageSrcFromInfo({ content: fileData, mimeType: file.type })}
              alt={title}
              data-testid={`${contentId}_img`}
            />
          </button>
        ) : (
          <DocumentIcon aria-hidden width={100} height={135} />
        )}
      </div>
    </Modal>
  )
}
