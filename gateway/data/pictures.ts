import { createHash } from 'node:crypto'
import { drawIcon } from '../shared/drawIcon.ts'
import { drawPhoto } from '../shared/drawPhoto.ts'

interface Picture {
  mimeType: string
  draw: () => Buffer
}

const pictures = new Map<string, Picture>()

function register(name: string, picture: Picture) {
  const digits = createHash('sha256').update(name).digest('hex')
  const id = digits.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12}).*/, '$1-$2-$3-$4-$5')
  pictures.set(id, picture)
  return id
}

/** The id of a photo that the images endpoint then draws; the same subject always looks the same. */
export const photo = (subject: string) =>
  register(`photo ${subject}`, { mimeType: 'image/png', draw: () => drawPhoto(subject) })

/** The id of an icon with one letter. */
export const letterIcon = (letter: string) =>
  register(`icon ${letter}`, { mimeType: 'image/svg+xml', draw: () => drawIcon(letter) })

export const findPicture = (id: string) => pictures.get(id)
