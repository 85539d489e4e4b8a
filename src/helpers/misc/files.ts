import { MimeType } from '@/config/constants'
import { encodeBase64, getPayload } from '@/helpers/base64'
import { tellFailure } from '@/helpers/tellFailure'
import { bridge } from '@/native'

const UNKNOWN_TYPE = 'application/octet-stream'
const BYTE_ORDER_MARK = '\uFEFF'

const IMAGE_EXTENSIONS = ['png', 'jpg', 'jpeg', 'gif', 'bmp'] as const

/** The start of files in base64, by which their type is recognised. */
const BEGINNINGS = [
  ['JVBERi0', 'application/pdf'],
  ['iVBORw0KGgo', 'image/png'],
  ['/9j/', 'image/jpeg'],
  ['PCFET0NUWVBFI', 'text/html'],
  ['PGh0bWw', 'text/html'],
  ['DQo', 'text/html'],
] as const

export const isImageFile = ({ name, type }: { name: string; type: string }) =>
  IMAGE_EXTENSIONS.some(extension => type === MimeType[extension] || name.includes(`.${extension}`))

export const findContentType = (base64: string) =>
  BEGINNINGS.find(([beginning]) => base64.startsWith(beginning))?.[1] ?? UNKNOWN_TYPE

/** Opens the phone's share sheet for a file, or downloads it in a browser. */
export function shareBase64File(content: string, filename: string, contentType?: string) {
  const base64Data = getPayload(content)
  return bridge
    .shareFile({ filename, base64Data, contentType: contentType ?? findContentType(base64Data) })
    .catch(tellFailure('Error sharing file:'))
}

/** Downloads or shares a text file. The byte order mark tells spreadsheets that it is UTF-8. */
export const download = async (content: string, filename: string, contentType: string) =>
  shareBase64File(encodeBase64(BYTE_ORDER_MARK + content), filename, contentType)

/** Opens the print dialog, which also saves the document as a PDF. */
export async function saveHtmlAsPdf(html: string) {
  const { sanitizeHtml } = await import('./sanitize/sanitize')
  await bridge.printHtml(sanitizeHtml(html)).catch(tellFailure('The document was not handed out'))
}
