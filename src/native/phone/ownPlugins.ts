import { registerPlugin } from '@capacitor/core'
import type { Permission } from '../bridge'

/**
 * What the phone projects have to provide themselves, under exactly these names, because no Capacitor plugin
 * does. Everything else comes from the packages in package.json.
 */

/** Makes a document from HTML and hands it to the share sheet. */
export const PdfSharer = registerPlugin<{
  share: (document: { html: string; documentSize: 'A4'; type: 'share' }) => Promise<void>
}>('PdfSharer')

/** Reads one QR code with the camera behind a transparent page; `content` is null when it was stopped. */
export const CodeScanner = registerPlugin<{
  scan: () => Promise<{ content: string | null }>
  stop: () => Promise<void>
}>('CodeScanner')

/** The app tracking prompt of iOS. */
export const TrackingPrompt = registerPlugin<{
  status: () => Promise<{ permission: Permission }>
  request: () => Promise<{ permission: Permission }>
}>('TrackingPrompt')
