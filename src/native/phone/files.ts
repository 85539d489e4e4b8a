import { Printer } from '@capgo/capacitor-printer'
import { Directory, Filesystem } from '@capacitor/filesystem'
import { Share, type ShareOptions } from '@capacitor/share'
import type { Bridge } from '../bridge'

/** The plugin's errors when the user closes the share sheet, or presses again while it opens. */
const IGNORED_ERRORS = ['Share canceled', "Can't share while sharing is in progress"]

export async function share(content: ShareOptions) {
  try {
    await Share.share(content)
  } catch (error) {
    if (!IGNORED_ERRORS.includes((error as Error).message)) throw error
  }
}

/** The share sheet only takes files on the device, so the file is written to the app's cache first. */
export const shareFile: Bridge['shareFile'] = async ({ filename, base64Data }) => {
  const { uri } = await Filesystem.writeFile({
    path: filename.replaceAll(/[\\/]/g, '_'),
    data: base64Data,
    directory: Directory.Cache,
  })
  await share({ files: [uri] })
}

/** The page's title becomes the name of the saved file. */
export const printHtml: Bridge['printHtml'] = html => Printer.printHtml({ html, name: document.title })
