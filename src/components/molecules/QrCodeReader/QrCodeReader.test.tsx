/*
 * Checks the reader with both of its scanners, in a browser and on a phone. For the browser, a
 * canvas showing a real QR code replaces the camera, so the actual decoding runs. For the phone,
 * the bridge is mocked and the tests deliver codes and errors by hand. Both parts check what the
 * caller is told and that the camera or the page is left as it was.
 */
import type { ComponentProps } from 'react'
import { QRCode } from 'react-qr-code'
import { renderToStaticMarkup } from 'react-dom/server'
import { afterEach, beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { AlertPortal } from '@/components/molecules/Alert/AlertPortal'
import { useLabel } from '@/helpers/hooks/useLabel'
import { bridge } from '@/native'
import { QrCodeReader } from './QrCodeReader'

const CODE = 'https://example.com/service_request/qr/S1/L2'
const scanButton = page.getByTestId('qr-code-reader-hide-scan')

/**
 * Provides the elements that the scanners look up by id. `portalBarCode` is beside `Page` and not
 * inside it, as the controls would otherwise be hidden along with the page.
 */
const Reader = (props: Omit<ComponentProps<typeof QrCodeReader>, 'label'>) => (
  <>
    <div id="Page" style={{ display: 'grid' }}>
      <QrCodeReader label={useLabel()} buttonLabel="Scan" title="Scanner" {...props} />
    </div>
    <div id="portalBarCode" />
    <AlertPortal />
  </>
)

afterEach(() => {
  vi.restoreAllMocks()
  // The body outlives each test, so a background left there would reach the next one.
  document.body.style.background = ''
})

/** Replaces the camera with one that films the code. */
async function showCode() {
  const picture = new Image()
  // An SVG loaded as an image needs the `xmlns` attribute, which the rendered markup lacks. The
  // encoding keeps characters such as # from ending the data URL early.
  picture.src = `data:image/svg+xml,${encodeURIComponent(renderToStaticMarkup(<QRCode value={CODE} />).replace('<svg', '<svg xmlns="http://www.w3.org/2000/svg"'))}`
  // Until the picture is decoded, the canvas could not draw it.
  await picture.decode()
  const canvas = document.createElement('canvas')
  canvas.width = canvas.height = 400
  const context = canvas.getContext('2d')
  const draw = () => {
    if (!context) return
    context.fillStyle = 'white'
    context.fillRect(0, 0, 400, 400)
    // The code keeps a white margin of 60 pixels on each side (60 + 280 + 60 = 400), as readers
    // need a quiet zone around it.
    context.drawImage(picture, 60, 60, 280, 280)
  }
  draw()
  // The stream gets a new frame only when the canvas is painted, so a still picture has to be
  // drawn again and again.
  const redrawing = setInterval(draw, 50)
  onTestFinished(() => clearInterval(redrawing))
  const stream = canvas.captureStream()
  vi.spyOn(navigator.mediaDevices, 'getUserMedia').mockResolvedValue(stream)
  return stream
}

test('a browser reads a code with the camera, closes the scanner and turns the camera off', async () => {
  const camera = await showCode()
  const onQrCodeScan = vi.fn()
  const onDismiss = vi.fn()
  await render(<Reader onQrCodeScan={onQrCodeScan} onDismiss={onDismiss} />)
  await scanButton.click()
  await expect.element(page.getByRole('dialog', { name: 'Scanner' })).toBeVisible()
  await expect.poll(() => onQrCodeScan).toHaveBeenCalled()
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
  // The canvas goes on showing the code until the test ends, so a single call also means that
  // repeated reads are not reported.
  expect(onQrCodeScan).toHaveBeenCalledExactlyOnceWith({ response: CODE })
  expect(onDismiss).toHaveBeenCalledOnce()
  // The one video track has to be stopped; a hidden scanner alone would leave it `live`.
  expect(camera.getTracks().map(track => track.readyState)).toEqual(['ended'])
})

test('a forbidden camera opens an alert from the button, and nothing on request of the page', async () => {
  vi.spyOn(bridge.camera, 'permission').mockResolvedValue('denied')
  // `isScanOpen` is the request of the page, made without a press. The same refusal is then met
  // again through the button, which has to explain it.
  await render(<Reader isScanOpen />)
  await expect.element(page.getByRole('alertdialog')).not.toBeInTheDocument()
  await scanButton.click()
  await expect.element(page.getByRole('alertdialog')).toHaveTextContent('Allow access to the camera')
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
})

describe('on a phone', () => {
  /** The callbacks of the phone's scanner, once it has started. */
  let scanner: { read: (text: string) => void; fail: (error: Error) => void }

  beforeEach(() => {
    vi.spyOn(bridge, 'isNative').mockReturnValue(true)
    vi.spyOn(bridge.camera, 'permission').mockResolvedValue('granted')
    vi.spyOn(bridge.camera, 'requestPermission').mockResolvedValue('granted')
    // The promise stays open like a running scan. Its `reject` is kept as `fail`, so a test can
    // break the scan off at any time.
    vi.spyOn(bridge.scanner, 'start').mockImplementation(
      read => new Promise((_begin, fail) => (scanner = { read, fail })),
    )
    // A colour that is easy to tell apart, so the test can see that the old value is restored and
    // not just cleared.
    document.body.style.background = 'rgb(1, 2, 3)'
  })

  const closeButton = page.getByTestId('native-qr-code-secondary-action')

  // The last column lists what `onQrCodeScan` receives. Closing by the button reports nothing
  // there, but `onDismiss` is expected in all three cases.
  test.each<[string, () => unknown, unknown[]]>([
    ['a code', () => scanner.read(CODE), [{ response: CODE }]],
    ['an error', () => scanner.fail(new Error('Camera busy')), [{ error: 'Camera busy' }]],
    ['its close button', () => closeButton.click(), []],
  ])('the page comes back after %s', async (_ending, finish, results) => {
    const onQrCodeScan = vi.fn()
    const onDismiss = vi.fn()
    await render(<Reader onQrCodeScan={onQrCodeScan} onDismiss={onDismiss} />)
    await scanButton.click()
    const frame = document.getElementById('Page')
    // The controller hides the page and starts the scanner in the same run, so `scanner` is set
    // once this has passed.
    await expect.poll(() => frame?.style.display).toBe('none')
    expect(document.body.style.background).toBe('transparent')

    await finish()
    await expect.element(closeButton).not.toBeInTheDocument()
    expect(frame?.style.display).not.toBe('none')
    expect(document.body.style.background).toBe('rgb(1, 2, 3)')
    // Each call has one argument, so `flat` turns the list of calls into the list of results.
    expect(onQrCodeScan.mock.calls.flat()).toEqual(results)
    expect(onDismiss).toHaveBeenCalledOnce()
  })

  test('codes that follow too fast are left out while scanning goes on', async () => {
    const onQrCodeScan = vi.fn()
    await render(<Reader preventCloseAfterScan timeBetweenScans={300} onQrCodeScan={onQrCodeScan} />)
    await scanButton.click()
    await expect.element(closeButton).toBeVisible()
    scanner.read('one')
    scanner.read('two')
    // "two" comes right after "one", within the 300 ms, and is dropped. After another 310 ms the
    // pause is over, and "three" gets through.
    await new Promise(resolve => setTimeout(resolve, 310))
    scanner.read('three')
    expect(onQrCodeScan.mock.calls.flat()).toEqual([{ response: 'one' }, { response: 'three' }])
    // `preventCloseAfterScan` keeps the controls open although codes have been read.
    await expect.element(closeButton).toBeVisible()
  })
})
