import { storePicture } from '../data/pictures.ts'

interface SentAttachment {
  fileName: string
  content?: string
}

/** Stores images for the images endpoint, and returns their ids. */
export const storeAttachments = (attachments: SentAttachment[] = []) =>
  attachments.map(({ fileName, content = '' }) => ({
    fileName,
    id: storePicture(fileName.toLowerCase().endsWith('.png') ? 'image/png' : 'image/jpeg', content),
  }))
