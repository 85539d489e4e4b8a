import { Attachments } from './Attachments'
import type { FileAttachment, FileUploaderConfig } from './types'

const MEBIBYTE = 1_048_576

interface RequestAttachmentsProps {
  attachments: FileAttachment[]
  attach: (attachments: FileAttachment[]) => void
  fileUploaderConfig?: FileUploaderConfig
}

/** The files that go with a new request, as many and as large as the server takes. */
export const RequestAttachments = (props: RequestAttachmentsProps) => (
  <Attachments {...props} maxFilesNum={5} maxFileSize={10 * MEBIBYTE} maxTotalFileSize={21 * MEBIBYTE} />
)
