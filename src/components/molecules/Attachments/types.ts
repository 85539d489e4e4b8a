import type { ButtonProps } from '@/components/atoms/Button/Button'

export interface FileAttachment {
  /** The server's id of a stored file, for fetching its content. */
  id?: string
  file: Pick<File, 'name' | 'size' | 'type'>
  /** The content as a data URL. */
  data: string
}

/** The attachment that was pressed. */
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
  /** The maximum of both width and height, in pixels. */
  maxWidthOrHeight?: number
}

export interface FileUploaderConfig {
  addButtonLabel?: string
  addButonIcon?: ButtonProps['suffix']
}
