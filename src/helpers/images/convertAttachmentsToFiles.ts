import { encodeBase64, getPayload } from '../base64'
import { createFileFromBase64, getImageSrcFromId } from './images.helper'

/** A file as the server lists it: by its id, or with "#" or no id and its content in Base64. */
export interface StoredAttachment {
  id?: string | null
  fileName: string
  content?: string | null
}

type FileWithData = Awaited<ReturnType<typeof createFileFromBase64>>

async function toFile({ id, fileName, content }: StoredAttachment) {
  const source = id && id !== '#' ? await getImageSrcFromId(id) : content
  if (!source) return undefined
  // The images service delivers a drawing as its markup.
  const isMarkup = source.trimStart().startsWith('<')
  return createFileFromBase64(isMarkup ? encodeBase64(source) : getPayload(source), fileName)
}

type Files = (FileWithData | undefined)[]

/** The files of a request or message, in their order; one without content leaves its place empty. */
export async function convertAttachmentsToFiles<Result = Files>(
  attachments?: StoredAttachment[] | null,
  receive?: (files: Files) => Result,
) {
  if (!attachments) return undefined
  const files = await Promise.all(attachments.map(toFile))
  return receive ? receive(files) : files
}
