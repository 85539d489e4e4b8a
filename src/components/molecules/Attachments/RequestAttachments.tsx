/*
 * Sets fixed limits that callers can't override: five files of up to 10 MiB, 21 MiB together, so
 * beside two full-size files only 1 MiB is left.
 */
import { Attachments } from './Attachments'
import type { FileAttachment, FileUploaderConfig } from './types'

const MEBIBYTE = 1_048_576

interface RequestAttachmentsProps {
  attachments: FileAttachment[]
  attach: (attachments: FileAttachment[]) => void
  fileUploaderConfig?: FileUploaderConfig
}

/** Attachments of a new request, with the server's limits. */
export const RequestAttachments = (props: RequestAttachmentsProps) => (
  <Attachments {...props} maxFilesNum={5} maxFileSize={10 * MEBIBYTE} maxTotalFileSize={21 * MEBIBYTE} />
)
