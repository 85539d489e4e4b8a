import type { ImageOptimizationOptions } from './types'

const DEFAULTS = { startingQuality: 90, qualitySteps: 10, minimumQuality: 50 }

/** The largest canvas width and height, in pixels, that all phone browsers support. */
const MAX_SIDE = 4096

/** Draws a photo on a canvas, scaled down to the given side. The browser applies the photo's EXIF orientation. */
async function drawPicture(file: File, maxSide: number) {
  const url = URL.createObjectURL(file)
  try {
    const picture = new Image()
    picture.src = url
    await picture.decode()
    const { naturalWidth, naturalHeight } = picture
    const scale = Math.min(1, maxSide / Math.max(naturalWidth, naturalHeight))
    const canvas = document.createElement('canvas')
    canvas.width = Math.round(naturalWidth * scale)
    canvas.height = Math.round(naturalHeight * scale)
    const context = canvas.getContext('2d')
    if (context) {
      // JPEG has no transparency: without a background, transparent parts would turn black.
      context.fillStyle = 'white'
      context.fillRect(0, 0, canvas.width, canvas.height)
      context.drawImage(picture, 0, 0, canvas.width, canvas.height)
    }
    return canvas
  } finally {
    URL.revokeObjectURL(url)
  }
}

const nameAsJpeg = (name: string) => (/\.jpe?g$/i.test(name) ? name : `${name.replace(/\.[^.]*$/, '')}.jpeg`)

/** Compresses photos by converting them to JPEG. */
export class ImageOptimizer {
  private readonly options: typeof DEFAULTS

  constructor(options: ImageOptimizationOptions) {
    this.options = { ...DEFAULTS, ...options }
  }

  async applyMaxWidthOrHeightAndQuality(file: File, quality: number, maxWidthOrHeight = MAX_SIDE) {
    const canvas = await drawPicture(file, maxWidthOrHeight)
    const blob = await new Promise<Blob | null>(resolve => {
      canvas.toBlob(resolve, 'image/jpeg', quality / 100)
    })
    if (!blob)
      throw new Error(
        `Image optimization failed for quality: ${quality} and max width/height: ${maxWidthOrHeight}`,
      )
    return new File([blob], nameAsJpeg(file.name), { type: 'image/jpeg' })
  }

  /** Lowers the quality until the file is small enough. Throws if the minimum quality doesn't suffice. */
  async applyMaxFileSize(file: File, maxFileSize: number, maxWidthOrHeight?: number) {
    const { startingQuality, qualitySteps, minimumQuality } = this.options
    let quality = startingQuality
    let smaller: File
    do {
      smaller = await this.applyMaxWidthOrHeightAndQuality(file, quality, maxWidthOrHeight)
      quality -= qualitySteps
    } while (smaller.size > maxFileSize && quality > minimumQuality)

    if (smaller.size < maxFileSize) return smaller
    throw new Error(`Image optimization failed for max file size in bytes: ${maxFileSize}`)
  }
}
