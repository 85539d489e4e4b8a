import { sleep } from '@/helpers/misc/wait'
import { openBackCamera, stopCamera } from './openBackCamera'

const TIME_BETWEEN_PICTURES = 333

async function scan(video: HTMLVideoElement, onRead: (text: string) => void, end: AbortSignal) {
  const camera = await openBackCamera()
  if (end.aborted) {
    stopCamera(camera)
    return
  }
  end.addEventListener('abort', () => stopCamera(camera))
  video.srcObject = camera
  await video.play()

  const { createQrDetector } = await import('./createQrDetector')
  const detector = createQrDetector()
  while (!end.aborted) {
    // A failed detection counts as an image without a code.
    const codes = await detector.detect(video).catch(() => [])
    const text = codes[0]?.rawValue
    if (text && !end.aborted) onRead(text)
    await sleep(TIME_BETWEEN_PICTURES)
  }
}

/** Shows the camera image in the video element and reports every QR code in it. Returns a function that stops both. */
export function scanWithCamera(video: HTMLVideoElement, onRead: (text: string) => void) {
  const end = new AbortController()
  scan(video, onRead, end.signal).catch((error: unknown) => {
    if (!end.signal.aborted) console.warn('No QR code can be read', error)
  })
  return () => end.abort()
}
