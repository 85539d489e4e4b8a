import { drawIcon } from '../shared/drawIcon.ts'
import { drawPhoto } from '../shared/photos/drawPhoto.ts'
import { guidOf } from '../shared/guidOf.ts'

interface Picture {
  mimeType: string
  draw: () => Buffer
}

const pictures = new Map<string, Picture>()

function register(name: string, { mimeType, draw }: Picture) {
  const id = guidOf(name)
  let drawn: Buffer | undefined
  pictures.set(id, { mimeType, draw: () => (drawn ??= draw()) })
  return id
}

/** The id of a photo that the images endpoint then draws; the same subject always looks the same. */
export const photo = (subject: string) =>
  register(`photo ${subject}`, { mimeType: 'image/png', draw: () => drawPhoto(subject) })

/** The id of an icon with one letter. */
export const letterIcon = (letter: string) =>
  register(`icon ${letter}`, { mimeType: 'image/svg+xml', draw: () => drawIcon(letter) })

/** Keeps a picture that a user sent, under a new id. */
export const storePicture = (mimeType: string, content: string) =>
  register(`upload ${crypto.randomUUID()}`, { mimeType, draw: () => Buffer.from(content, 'base64') })

/** The pictures as the gateway's answers hold them; unknown ones are left out. */
export const toImageRecords = (ids: string[]) =>
  ids.flatMap(id => {
    const picture = pictures.get(id)
    if (!picture) return []
    const content = picture.draw()
    const fileSize = String(content.length)
    return [{ id, fileSize, mimeType: picture.mimeType, content: content.toString('base64') }]
  })
