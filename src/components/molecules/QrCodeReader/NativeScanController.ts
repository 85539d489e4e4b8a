import { bridge } from '@/native'

/**
 * Changes with every start and stop. A start that is still waiting for the camera permission knows by it that it was
 * stopped.
 */
let session = 0
let bodyBackground: string | undefined

const changeDisplay = (display: string) => {
  const page = document.getElementById('Page')
  if (page) page.style.display = display
  // An attribute, as turning a phone on its side brings a new side bar.
  document.body.toggleAttribute('data-scanning', display === 'none')
}

/** The phone shows the camera image behind the web page, so the page is hidden and its background transparent. */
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

/** Calls `onRead` for every code until the scan is stopped. */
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

/** The phone's native scanner. An object instead of a hook, because there is only one scanner. */
export const NativeScanController = {
  startScanning,

  /** Resolves with the first code. If the scan is stopped before, the promise stays pending. */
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
