import prettyBytes from 'pretty-bytes'
import type { Label } from '@/helpers/hooks/useLabel'
import { logError } from '@/telemetry/logError'
import { ImageOptimizer } from './ImageOptimizer'
import type { ImageOptimizationOptions } from './types'

export interface SizeLimits {
  maxFileSize: number
  maxTotalFileSize?: number
  /** The size of the files held already. */
  totalFilesSize: number
  /** Given, photos over the limit are shrunk instead of refused. */
  imageOptimizationOptions?: ImageOptimizationOptions
}

/** The file to add, perhaps shrunk, or the reason against it. */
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
