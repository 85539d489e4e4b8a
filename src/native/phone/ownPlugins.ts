import { registerPlugin } from '@capacitor/core'

/**
 * What the phone projects have to provide themselves, under exactly this name, because no kept-up plugin does.
 * Everything else comes from the packages in package.json.
 */

/** Makes a document from HTML and hands it to the share sheet. Who closes the sheet has not met with an error. */
export const PdfSharer = registerPlugin<{
  share: (document: { html: string; documentSize: 'A4'; type: 'share' }) => Promise<void>
}>('PdfSharer')
