/*
 * Draws one attachment as a tile: a loader at first, then a button with the picture or an icon,
 * and below it the name and optionally the size. Opening and removing are left to the owner: a
 * click hands up all that the preview needs, and `removeFile` gets the file.
 */
import prettyBytes from 'pretty-bytes'
import { useState, type MouseEvent, type ReactNode } from 'react'
import { CrossIcon } from '@/assets/icons/legacy/CrossIcon'
import { DocumentIcon } from '@/assets/icons/legacy/DocumentIcon'
import { IconButton } from '@/components/atoms/IconButton/IconButton'
import { Loader } from '@/components/atoms/Loader/Loader'
import type { Label } from '@/helpers/hooks/useLabel'
import { isImageFile } from '@/helpers/misc/files'
import { getImageSrcFromInfo } from '@/helpers/misc/format'
import styles from './Attachment.module.css'
import { shortenName } from './shortenName'
import type { AttachmentPreview, FileAttachment } from './types'

/**
 * Matches the empty spot before the last dot, so that splitting keeps the dot: `plan.v2.pdf`
 * becomes `plan.v2` and `.pdf`.
 */
const BEFORE_ENDING = /(?=\.[^.]+$)/

interface AttachmentProps {
  id?: string
  file: FileAttachment['file']
  /**
   * While this is empty, even an image file shows the placeholder.
   */
  fileData: string
  /** Default: the file's name. */
  title?: string
  isLoading: boolean
  displaySize?: boolean
  /**
   * Limits the title in the accessible names and the preview's heading. The name printed below the
   * tile is always `file.name` in full.
   */
  maxFileNameLength: number
  imagePlaceholder?: ReactNode
  label: Label
  /** Without it, the tile has no remove button. */
  removeFile?: (file: FileAttachment['file']) => void
  onAttachmentClick: (preview: AttachmentPreview) => void
  'data-testid': string
}

export function Attachment({
  id,
  file,
  fileData,
  title = file.name,
  isLoading,
  displaySize = true,
  maxFileNameLength,
  imagePlaceholder,
  label,
  removeFile,
  onAttachmentClick,
  'data-testid': testId,
}: AttachmentProps) {
  // Set when the browser fails to load the picture, which the placeholder then replaces. It stays
  // set as long as the tile is mounted, so a tile reused for another file would not try that
  // file's picture.
  const [isUnreadable, setIsUnreadable] = useState(false)
  // Without an ending the split gives one part and `ending` is undefined. Otherwise a long name
  // may wrap right before its ending.
  const [stem, ending] = file.name.split(BEFORE_ENDING)
  const previewTitle = shortenName(title, maxFileNameLength)
  // Passes both titles, so the preview can use the short one as its heading and the full one for
  // the download without knowing the length limit.
  const open = (event: MouseEvent) => {
    event.preventDefault()
    onAttachmentClick({ id, title, previewTitle, fileData, file })
  }

  return (
    <li className={styles.tile} data-testid={testId}>
      {isLoading ? (
        <div className={styles.thumbnail} data-testid={`${testId}-container-loader`}>
          <Loader data-testid={testId} />
        </div>
      ) : (
        <div className={styles.frame} data-testid={`${testId}-container`}>
          <button
            type="button"
            className={styles.thumbnail}
            aria-label={previewTitle}
            onClick={open}
            data-testid={`${testId}-container-thumb-btn`}
          >
            {isImageFile(file) && fileData && !isUnreadable ? (
              <img
                src={getImageSrcFromInfo({ content: fileData, mimeType: file.type })}
                alt={previewTitle}
                onError={() => setIsUnreadable(true)}
                data-testid={`${testId}-container-img_preview`}
              />
            ) : (
              <span data-testid={`${testId}-container-img-placeholder`}>
                {imagePlaceholder ?? <DocumentIcon aria-hidden width={32} height={32} />}
              </span>
            )}
          </button>
          {removeFile && (
            <IconButton
              icon={CrossIcon}
              className={styles.remove}
              aria-label={`${label('Delete')} ${previewTitle}`}
              onClick={() => removeFile(file)}
              data-testid={`${testId}-container-remove-btn`}
            />
          )}
        </div>
      )}
      <div id={file.name} className={`bodySDefault ${styles.name}`} data-testid={`${testId}_file_name`}>
        {stem}
        {ending && <wbr />}
        {ending}
      </div>
      {displaySize && (
        <div className="captionDefault" data-testid={`${testId}_file_size`}>
          {prettyBytes(file.size)}
        </div>
      )}
    </li>
  )
}
