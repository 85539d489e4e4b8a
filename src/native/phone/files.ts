import type { Bridge } from '../bridge'

export const share: Bridge['share'] = async content => {
  const { Share } = await import('@capacitor/share')
  await Share.share(content)
}

/** The share sheet takes files only from the device, so the file is written to the app's cache first. */
export const shareFile: Bridge['shareFile'] = async ({ filename, base64Data }) => {
  const { Directory, Filesystem } = await import('@capacitor/filesystem')
  const { Share } = await import('@capacitor/share')
  const { uri } = await Filesystem.writeFile({
    path: filename.replaceAll(/[\\/]/g, '_'),
    data: base64Data,
    directory: Directory.Cache,
  })
  await Share.share({ files: [uri] })
}

export const sharePdf: Bridge['sharePdf'] = async html => {
  const { PdfSharer } = await import('./ownPlugins')
  await PdfSharer.share({ html, documentSize: 'A4', type: 'share' })
}
