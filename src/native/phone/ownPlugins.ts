import { registerPlugin } from '@capacitor/core'

/**
 * Plugins that the phone projects have to implement, under exactly these names, because no maintained package does. All
 * others come from the packages in package.json.
 */

/** Converts HTML to a document and opens the share sheet for it. Closing the sheet must not reject the promise. */
export const PdfSharer = registerPlugin<{
  share: (document: { html: string; documentSize: 'A4'; type: 'share' }) => Promise<void>
}>('PdfSharer')
