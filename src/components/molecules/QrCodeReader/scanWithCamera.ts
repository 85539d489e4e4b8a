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
    // A picture that can't be read is as good as one without a code.
    const codes = await detector.detect(video).catch(() => [])
    const text = codes[0]?.rawValue
    if (text && !end.aborted) onRead(text)
    await sleep(TIME_BETWEEN_PICTURES)
  }
}

/** Shows the camera's picture and reports every QR code in it, until the returned function is called. */
export function scanWithCamera(video: HTMLVideoElement, onRead: (text: string) => void) {
  const end = new AbortController()
  scan(video, onRead, end.signal).catch((error: unknown) => {
    if (!end.signal.aborted) console.warn('No QR code can be read', error)
  })
  return () => end.abort()
}
