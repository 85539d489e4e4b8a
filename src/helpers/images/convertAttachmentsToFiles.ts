import { encodeBase64, getPayload } from '../base64'
import { findContentType } from '../misc/files'
import { createFileFromBase64, getImageSrcFromId } from './images.helper'

/** A file in the server's format: with an id, or with its content in base64 and "#" or no id. */
export interface StoredAttachment {
  id?: string | null
  fileName?: string | null
  content?: string | null
}

type FileWithData = Awaited<ReturnType<typeof createFileFromBase64>>

async function toFile({ id, fileName, content }: StoredAttachment) {
  const source = id && id !== '#' ? await getImageSrcFromId(id) : content
  if (!source) return undefined
  // The images service returns an SVG as markup.
  const isMarkup = source.trimStart().startsWith('<')
  const base64 = isMarkup ? encodeBase64(source) : getPayload(source)
  // A file without a name is called after its type, such as "image.png".
  return createFileFromBase64(base64, fileName || findContentType(base64).replace('/', '.'))
}

type Files = (FileWithData | undefined)[]

/** Converts the attachments of a request or message to files, in their order. Those without content are undefined. */
export async function convertAttachmentsToFiles<Result = Files>(
  attachments?: StoredAttachment[] | null,
  receive?: (files: Files) => Result,
) {
  if (!attachments) return undefined
  const files = await Promise.all(attachments.map(toFile))
  return receive ? receive(files) : files
}
