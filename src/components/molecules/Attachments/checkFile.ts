import prettyBytes from 'pretty-bytes'
import type { Label } from '@/helpers/hooks/useLabel'
import { logError } from '@/telemetry/logError'
import { ImageOptimizer } from './ImageOptimizer'
import type { ImageOptimizationOptions } from './types'

export interface SizeLimits {
  maxFileSize: number
  maxTotalFileSize?: number
  /** The total size of the files that are already attached. */
  totalFilesSize: number
  /** With these options, photos over the size limit are compressed instead of rejected. */
  imageOptimizationOptions?: ImageOptimizationOptions
}

/** Returns the file to attach, compressed if necessary, or an error message. */
export async function checkFile(
  file: File,
  limits: SizeLimits,
  label: Label,
): Promise<{ file: File } | { error: string }> {
  const { maxFileSize, maxTotalFileSize, totalFilesSize, imageOptimizationOptions } = limits
  const refuse = (key: string, limit: number) => ({
    error: label(key, { replace: { 'max file size': prettyBytes(limit) } }),
  })

  if (maxTotalFileSize && totalFilesSize && totalFilesSize + file.size > maxTotalFileSize)
    return refuse('Ref: Total file size msg', maxTotalFileSize)
  if (file.size <= maxFileSize) return { file }
  if (imageOptimizationOptions && file.type.startsWith('image/')) {
    try {
      const optimizer = new ImageOptimizer(imageOptimizationOptions)
      const side = imageOptimizationOptions.maxWidthOrHeight
      return { file: await optimizer.applyMaxFileSize(file, maxFileSize, side) }
    } catch (error) {
      logError('The photo can’t be made smaller', error)
    }
  }
  return refuse('File size cannot exceed {max file size}', maxFileSize)
}
