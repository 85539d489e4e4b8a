/*
 * Shows attached files as tiles and lets the user add, open and remove them. The parent owns the
 * list: each change goes out through `attach` as a new array and comes back as the `attachments`
 * prop. A chosen file is first checked by `FileUploader`, then read and appended by `add`, whose
 * result tells waiting forms whether it worked. Failures of choosing, reading and previewing share
 * one message, so a newer one replaces the older.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { useAnnouncement } from '@/helpers/hooks/useAnnouncement'
import { useLabel } from '@/helpers/hooks/useLabel'
import { logError } from '@/telemetry/logError'
import { Attachment } from './Attachment'
import { AttachmentPreviewModal } from './AttachmentPreviewModal'
import styles from './Attachments.module.css'
import { FileUploader } from './FileUploader'
import { renameDuplicate } from './renameDuplicate'
import { readAsDataUrl } from './readAsDataUrl'
import type { AttachmentPreview, FileAttachment, FileUploaderConfig, ImageOptimizationOptions } from './types'
import { usePreview } from './usePreview'

/**
 * 10 × 1,048,576 bytes. A file of exactly this size is still accepted.
 */
const MAX_FILE_SIZE = 10_485_760
const MAX_FILE_NAME_LENGTH = 100

interface AttachmentsProps {
  /**
   * Names should be unique, because files are removed by name.
   */
  attachments: FileAttachment[]
  /** Called with the complete new list. */
  attach?: (attachments: FileAttachment[]) => void
  /**
   * Stored and new files both count. Once it is reached, a message takes the place of the add
   * button.
   */
  maxFilesNum?: number
  /** In bytes, like `maxTotalFileSize`. */
  maxFileSize?: number
  /**
   * Left out, the total isn't limited. It isn't checked for the first file either, but only once
   * others are attached.
   */
  maxTotalFileSize?: number
  maxFileNameLength?: number
  /**
   * Hides the add button and the message about the maximum, and makes `remove` do nothing.
   */
  readOnly?: boolean
  closeButtonNotVisible?: boolean
  displaySize?: boolean
  /** With these options, photos over the size limit are compressed instead of rejected. */
  imageOptimizationOptions?: ImageOptimizationOptions
  fileUploaderConfig?: FileUploaderConfig
  /** Fetches the content of a stored file. */
  getImage?: (id: string) => Promise<string>
  /** Called instead of opening the preview. */
  handleAttachmentClick?: (preview: AttachmentPreview) => void
  imagePlaceholder?: ReactNode
  /** Replaces the default add button. */
  children?: ReactNode
  'data-testid'?: string
}

export function Attachments({
  attachments,
  attach,
  maxFilesNum = 1,
  maxFileSize = MAX_FILE_SIZE,
  maxTotalFileSize,
  maxFileNameLength = MAX_FILE_NAME_LENGTH,
  readOnly = false,
  closeButtonNotVisible = false,
  displaySize = true,
  imageOptimizationOptions,
  fileUploaderConfig,
  getImage,
  handleAttachmentClick,
  imagePlaceholder,
  children,
  'data-testid': testId = 'attachments-page',
}: AttachmentsProps) {
  const label = useLabel()
  const [error, setError] = useState<string>()
  const reportNotLoaded = () => setError(label('Something went wrong, data not loaded'))
  const { preview, isLoading, openPreview, closePreview } = usePreview(getImage, reportNotLoaded)

  // The current list, because another file may be removed while one is still being read.
  const held = useRef(attachments)
  // Has no dependency list, so it runs after every render and the ref follows the prop.
  useEffect(() => {
    held.current = attachments
  })

  // Every change of the list also clears the last error, which belongs to an earlier attempt.
  const change = (list: FileAttachment[]) => {
    setError(undefined)
    attach?.(list)
  }

  // Resolves with false instead of rejecting, because a form that waits for its files uses the
  // result to decide whether it may continue.
  const add = async (file: File) => {
    try {
      // From here on the `attachments` of this render may be outdated; the lines below have to
      // read `held.current`.
      const data = await readAsDataUrl(file)
      // Both have to match. A second photo called "image.jpg" with other content is a new file and
      // gets the name "image (2).jpg".
      const isHeld = held.current.some(other => other.file.name === file.name && other.data === data)
      const names = held.current.map(other => other.file.name)
      // Without the `File` itself, which Safari's private mode can't store with the rest of a form.
      const details = { name: renameDuplicate(file.name, names), size: file.size, type: file.type }
      // A file that is already held counts as a success: the list goes out with the same entries,
      // and an earlier error disappears.
      change(isHeld ? [...held.current] : [...held.current, { file: details, data }])
      return true
    } catch (failure) {
      logError('The file can’t be read', failure)
      reportNotLoaded()
      return false
    }
  }

  // Removes by name. `renameDuplicate` keeps the names of added files distinct, so that one press
  // doesn't remove two of them.
  const remove = ({ name }: FileAttachment['file']) => {
    if (!readOnly) change(attachments.filter(({ file }) => file.name !== name))
  }

  useAnnouncement(attachments.map(({ file }) => file.name).join(', '))

  // Not just equal, since the parent may pass in more files than the maximum.
  const isFull = attachments.length >= maxFilesNum
  return (
    <div className={styles.attachments} data-testid={testId}>
      {attachments.length > 0 && (
        <ul className={styles.tiles}>
          {attachments.map(({ id, file, data }, index) => (
            <Attachment
              key={id ?? `${file.name}-${index}`}
              {...{ id, file, label, isLoading, displaySize, maxFileNameLength, imagePlaceholder }}
              fileData={data}
              removeFile={closeButtonNotVisible ? undefined : remove}
              onAttachmentClick={handleAttachmentClick ?? openPreview}
              data-testid={`${testId}-attachments`}
            />
          ))}
        </ul>
      )}
      {!readOnly && !isFull && (
        <FileUploader
          {...{ maxFileSize, maxTotalFileSize, imageOptimizationOptions }}
          totalFilesSize={attachments.reduce((total, { file }) => total + file.size, 0)}
          config={fileUploaderConfig}
          onFileSelectSuccess={add}
          onFileSelectError={failure => setError(failure.error)}
        >
          {children}
        </FileUploader>
      )}
      {!readOnly && isFull && (
        <Notification
          look={NotificationLook.ERROR}
          title={label('You can attach a maximum of {max files number} files.', {
            replace: { 'max files number': maxFilesNum },
          })}
        />
      )}
      {error && (
        <Notification
          key={error}
          look={NotificationLook.ERROR}
          title={error}
          dismissable
          onDismiss={() => setError(undefined)}
        />
      )}
      {preview && (
        <AttachmentPreviewModal
          preview={preview}
          label={label}
          onClosed={closePreview}
          data-testid={testId}
        />
      )}
    </div>
  )
}
