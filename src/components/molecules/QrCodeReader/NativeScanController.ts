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

/** Reports code after code, until the scan is stopped. */
async function startScanning(onRead: (text: string) => void) {
  const own = ++session
  const isCurrent = () => own === session
  if ((await bridge.camera.requestPermission()) !== 'granted') throw new Error('Permission denied')
  if (!isCurrent()) return
  uncoverCamera()
  try {
    await bridge.scanner.start(text => isCurrent() && onRead(text))
  } catch (error) {
    if (isCurrent()) restoreStyles()
    throw error
  }
}

/** The phone's own scanner; the app has one. */
export const NativeScanController = {
  startScanning,

  /** Gives the first code; a scan that is stopped before never ends. */
  startScan: () =>
    new Promise<string>((resolve, reject) => {
      startScanning(resolve).catch(reject)
    }),

  stopScan() {
    session++
    restoreStyles()
    return bridge.scanner.stop()
  },
}
