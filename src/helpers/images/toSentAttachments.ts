import type { FileAttachment } from '@/components/molecules/Attachments/types'
import { getPayload } from '../base64'

/** Chosen files as the server takes them, with a placeholder for the id that it will give them. */
export const toSentAttachments = (attachments: FileAttachment[], id: string) =>
  attachments.map(({ file, data }) => ({
    id,
    fileName: file.name,
    content: getPayload(data),
  }))
