import { encodeBase64 } from '../base64'
import { createFileFromBase64, getImageSrcFromId } from './images.helper'

/** A file as the server lists it: by its id, or with "#" or no id and its content in Base64. */
export interface StoredAttachment {
  id?: string | null
  fileName: string
  content?: string | null
}

type FileWithData = Awaited<ReturnType<typeof createFileFromBase64>>

/** The images service delivers a drawing as its markup. */
const getBase64 = (source: string) =>
  source.trimStart().startsWith('<') ? encodeBase64(source) : source.slice(source.indexOf(',') + 1).trim()

async function toFile({ id, fileName, content }: StoredAttachment) {
  const source = id && id !== '#' ? await getImageSrcFromId(id) : content
  if (!source) return undefined
  return createFileFromBase64(getBase64(source), fileName)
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
