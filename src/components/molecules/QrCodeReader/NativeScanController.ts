import { bridge } from '@/native'

/** Changes with every start and stop, so that a start which still waits for the user learns of its end. */
let session = 0
let bodyBackground: string | undefined

const changeDisplay = (display: string) => {
  const page = document.getElementById('Page')
  if (page) page.style.display = display
}

/** The phone shows the camera's picture behind the page, so what covers it has to go. */
function uncoverCamera() {
  bodyBackground ??= document.body.style.background
  document.body.style.background = 'transparent'
  changeDisplay('none')
}

function restoreStyles() {
  if (bodyBackground === undefined) return
  document.body.style.background = bodyBackground
  bodyBackground = undefined
  changeDisplay('')
}

/** Runs a scan in front of the camera's picture, and brings the page back however it ends. */
async function withCamera<Result>(scan: (isCurrent: () => boolean) => Promise<Result>) {
  const own = ++session
  const isCurrent = () => own === session
  if ((await bridge.camera.requestPermission()) !== 'granted') throw new Error('Permission denied')
  if (!isCurrent()) return undefined
  uncoverCamera()
  try {
    return await scan(isCurrent)
  } finally {
    if (isCurrent()) restoreStyles()
  }
}

/** The phone's own scanner; the app has one. */
export const NativeScanController = {
  /** Reads one code; there is none when the scan was left. */
  startScan: () => withCamera(() => bridge.scanner.start()),

  /** Reports code after code, until the scan is left. */
  startScanning: (onRead: (text: string) => void) =>
    withCamera(async isCurrent => {
      let text = await bridge.scanner.start()
      while (text !== null && isCurrent()) {
        if (text) onRead(text)
        text = await bridge.scanner.start()
      }
    }),

  stopScan() {
    session++
    restoreStyles()
    return bridge.scanner.stop()
  },
}
