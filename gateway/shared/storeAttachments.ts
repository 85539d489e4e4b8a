import { storePicture } from '../data/pictures.ts'

interface SentAttachment {
  fileName: string
  content?: string
}

/** The pictures get an id, by which the images endpoint then has them. */
export const storeAttachments = (attachments: SentAttachment[] = []) =>
  attachments.map(({ fileName, content = '' }) => ({
    fileName,
    id: storePicture(fileName.toLowerCase().endsWith('.png') ? 'image/png' : 'image/jpeg', content),
  }))
