import type { ShareOptions } from '@capacitor/share'
import type { Bridge } from '../bridge'

/** Who closes the sheet, or presses again while it opens, has not met with an error. */
const HARMLESS = ['Share canceled', "Can't share while sharing is in progress"]

export const share = async (content: ShareOptions) => {
  const { Share } = await import('@capacitor/share')
  await Share.share(content).catch((error: Error) => {
    if (!HARMLESS.includes(error.message)) throw error
  })
}

/** The share sheet takes files only from the device, so the file is written to the app's cache first. */
export const shareFile: Bridge['shareFile'] = async ({ filename, base64Data }) => {
  const { Directory, Filesystem } = await import('@capacitor/filesystem')
  const { uri } = await Filesystem.writeFile({
    path: filename.replaceAll(/[\\/]/g, '_'),
    data: base64Data,
    directory: Directory.Cache,
  })
  await share({ files: [uri] })
}

export const sharePdf: Bridge['sharePdf'] = async html => {
  const { PdfSharer } = await import('./ownPlugins')
  await PdfSharer.share({ html, documentSize: 'A4', type: 'share' })
}
