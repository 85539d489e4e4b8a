import type { ButtonProps } from '@/components/atoms/Button/Button'

export interface FileAttachment {
  /** The server's id of a stored file, whose content can be fetched. */
  id?: string
  file: Pick<File, 'name' | 'size' | 'type'>
  /** The content as a data address. */
  data: string
}

/** What a pressed tile hands on. */
export interface AttachmentPreview {
  id?: string
  title: string
  /** The title, shortened. */
  previewTitle: string
  fileData: string
  file: FileAttachment['file']
}

export interface ImageOptimizationOptions {
  /** JPEG qualities, 0 to 100. */
  startingQuality?: number
  qualitySteps?: number
  minimumQuality?: number
  /** The side in pixels of the square that the picture fits in. */
  maxWidthOrHeight?: number
}

export interface FileUploaderConfig {
  addButtonLabel?: string
  addButonIcon?: ButtonProps['suffix']
}
