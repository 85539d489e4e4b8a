import type { FileAttachment } from '@/components/molecules/Attachments/types'
import { getPayload } from '../base64'

/** Converts selected files to the server's format. `id` is a placeholder for the id that the server will assign. */
export const toSentAttachments = (attachments: FileAttachment[], id: string) =>
  attachments.map(({ file, data }) => ({
    id,
    fileName: file.name,
    content: getPayload(data),
  }))
