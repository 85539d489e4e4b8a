/*
 * Replaces getUserMedia with a function that returns a canvas stream showing the code, so no real
 * camera is needed.
 */
import type { Page } from '@playwright/test'
import { createElement } from 'react'
import { renderToStaticMarkup } from 'react-dom/server'
import { QRCode } from 'react-qr-code'

/** Makes the browser's camera film this QR code, from the next page load on. */
export async function showCode(page: Page, text: string) {
  const drawing = renderToStaticMarkup(createElement(QRCode, { value: text }))
  const source = `data:image/svg+xml,${encodeURIComponent(drawing)}`
  await page.context().grantPermissions(['camera'])
  await page.addInitScript(source => {
    navigator.mediaDevices.getUserMedia = async () => {
      const picture = new Image()
      picture.src = source
      await picture.decode()
      const canvas = document.createElement('canvas')
      canvas.width = canvas.height = 400
      const context = canvas.getContext('2d')!
      // A canvas stream gets a new frame only when something is painted, so the picture is redrawn
      // every 50 ms.
      setInterval(() => {
        context.fillStyle = 'white'
        context.fillRect(0, 0, 400, 400)
        // Leaves a white margin for code readers: 60 + 280 + 60 = 400.
        context.drawImage(picture, 60, 60, 280, 280)
      }, 50)
      return canvas.captureStream()
    }
  }, source)
}
