/*
 * Tests the compression of photos with JPEGs drawn on a canvas, as the browser's own decoder and
 * encoder do the work. `takePhoto` adds an orientation and extra bytes to such a JPEG, so that
 * both the rotation and the size limit come into play. One test replaces the compression step to
 * watch the order of qualities alone.
 */
import { expect, test } from 'vitest'
import { ImageOptimizer } from './ImageOptimizer'

/** EXIF data with the orientation of a photo in portrait format: to be rotated to the right. */
const TURN_RIGHT = 'ffe1002245786966 00004d4d002a000000080001 0112000300000001000600000000 0000'

/**
 * Spaces only group the digits. Each pair becomes one byte, so "ff" gives 255.
 */
const toBytes = (hex: string) =>
  Uint8Array.from(hex.replaceAll(' ', '').match(/../g) ?? [], pair => Number.parseInt(pair, 16))

function draw(width: number, height: number) {
  const canvas = document.createElement('canvas')
  canvas.width = width
  canvas.height = height
  return { canvas, context: canvas.getContext('2d')! }
}

/** A JPEG of the given size with this orientation. The stored image is red on the left and blue on the right. */
async function takePhoto(size: number) {
  const { canvas, context } = draw(800, 400)
  context.fillStyle = 'red'
  context.fillRect(0, 0, 400, 400)
  context.fillStyle = 'blue'
  context.fillRect(400, 0, 400, 400)
  const blob = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, 'image/jpeg'))
  const bytes = new Uint8Array(await blob!.arrayBuffer())
  // Zero bytes after the end of the image don't affect the picture, but make the file larger.
  // Drawing it anew drops them.
  const padding = new Uint8Array(size)
  // The EXIF segment has to follow the two bytes that start a JPEG.
  return new File([bytes.slice(0, 2), toBytes(TURN_RIGHT), bytes.slice(2), padding], 'photo.JPG', {
    type: 'image/jpeg',
  })
}

test('a photo made smaller stays upright and fits the side', async () => {
  const photo = await takePhoto(100_000)
  const smaller = await new ImageOptimizer({}).applyMaxFileSize(photo, 50_000, 200)
  expect(smaller).toMatchObject({ name: 'photo.JPG', type: 'image/jpeg' })
  expect(smaller.size).toBeLessThan(50_000)

  const picture = await createImageBitmap(smaller)
  // Stored as 800 × 400, the photo is 400 × 800 once turned. Its longer side shrinks from 800 to
  // 200, so the width becomes 100.
  expect([picture.width, picture.height]).toEqual([100, 200])
  const { context } = draw(100, 200)
  context.drawImage(picture, 0, 0)
  // Turned to the right, the red left half is on top, where this pixel lies. JPEG changes colours
  // slightly, so they are only compared.
  const [red = 0, , blue = 0] = context.getImageData(50, 10, 1, 1).data
  expect(red).toBeGreaterThan(blue)
})

test('the quality falls step by step, and never to the least one', async () => {
  const qualities: number[] = []
  const optimizer = new ImageOptimizer({})
  // Returns the file unchanged, so it stays too large and the loop goes through all its steps.
  optimizer.applyMaxWidthOrHeightAndQuality = async (file, quality) => {
    qualities.push(quality)
    return file
  }
  await expect(optimizer.applyMaxFileSize(await takePhoto(10), 5)).rejects.toThrow('in bytes: 5')
  // After 60 the next quality would be 50, which is not above the minimum, so the loop ends there.
  expect(qualities).toEqual([90, 80, 70, 60])
})

test('what only calls itself a picture is refused', async () => {
  const text = new File(['no picture'], 'photo.png', { type: 'image/png' })
  await expect(new ImageOptimizer({}).applyMaxFileSize(text, 5)).rejects.toThrow('decoded')
})
