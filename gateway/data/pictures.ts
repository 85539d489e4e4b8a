import { drawIcon } from '../shared/drawIcon.ts'
import { drawPhoto, drawScene } from '../shared/photos/drawPhoto.ts'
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

/**
 * Returns the id of a photo, which is drawn when it is first requested. The same subject always gives the same photo. It
 * has to contain the name of a scene in `gateway/shared/photos/`: otherwise all images of that request fail.
 */
export const photo = (subject: string) =>
  register(`photo ${subject}`, { mimeType: 'image/png', draw: () => drawPhoto(subject) })

/** Returns the id of the same picture as an SVG file, which sites may upload, too. */
export const drawing = (subject: string) =>
  register(`drawing ${subject}`, {
    mimeType: 'image/svg+xml',
    draw: () => Buffer.from(drawScene(subject)),
  })

/** Returns the id of an icon with this letter. */
export const letterIcon = (letter: string) =>
  register(`icon ${letter}`, { mimeType: 'image/svg+xml', draw: () => drawIcon(letter) })

/** Stores an uploaded image and returns its id. */
export const storePicture = (mimeType: string, content: string) =>
  register(`upload ${crypto.randomUUID()}`, { mimeType, draw: () => Buffer.from(content, 'base64') })

/** The images in the format of the gateway's responses. Unknown ids are left out. */
export const toImageRecords = (ids: string[]) =>
  ids.flatMap(id => {
    const picture = pictures.get(id)
    if (!picture) return []
    const content = picture.draw()
    const fileSize = String(content.length)
    return [{ id, fileSize, mimeType: picture.mimeType, content: content.toString('base64') }]
  })
