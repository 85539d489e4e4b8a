import { MINUTE } from '@/config/constants'

/** Downloads a file by clicking a temporary link. */
export function saveFile(file: Blob, filename: string) {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(file)
  link.download = filename
  document.body.append(link)
  link.click()
  link.remove()
  // An iPhone asks first whether to download, and reads the file only then.
  setTimeout(() => URL.revokeObjectURL(link.href), MINUTE)
}
