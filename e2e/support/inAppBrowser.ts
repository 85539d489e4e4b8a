/*
 * Plants a fake in-app browser in the page, so that a test can see which address the client opened
 * and answer in the name of that page. Its state lives on the page's `window`: the client changes
 * it through `cordova`, and the test reads it or sends events by evaluating code there. The script
 * takes effect at the next page load, so `install` comes before navigation, and a reload starts
 * afresh.
 */
import type { Page } from '@playwright/test'

interface BrowserWindow {
  inAppBrowser: {
    address: string
    isClosed: boolean
    send: (event: string, details: object) => void
  }
}

/** A fake of the phone's in-app browser, which doesn't open any page. */
export class InAppBrowser {
  constructor(private readonly page: Page) {}

  async install() {
    await this.page.addInitScript(() => {
      const listeners = new Map<string, (details: object) => void>()
      const browser: BrowserWindow['inAppBrowser'] = {
        address: '',
        isClosed: true,
        // An event without a listener is dropped, not kept. A second listener for the same event
        // replaces the first.
        send: (event, details) => listeners.get(event)?.(details),
      }
      const open = (address: string) => {
        // Changes the object that `window` holds instead of replacing it, so `read` sees the new
        // address.
        Object.assign(browser, { address, isClosed: false })
        return {
          addEventListener: (event: string, listener: (details: object) => void) =>
            listeners.set(event, listener),
          close: () => {
            // Set before the event, so an 'exit' listener already finds the browser closed.
            browser.isClosed = true
            browser.send('exit', {})
          },
        }
      }
      Object.assign(window, { cordova: { InAppBrowser: { open } }, inAppBrowser: browser })
    })
  }

  private read() {
    return this.page.evaluate(() => {
      const { address, isClosed } = (window as unknown as BrowserWindow).inAppBrowser
      return { address, isClosed }
    })
  }

  getAddress = async () => (await this.read()).address
  isClosed = async () => (await this.read()).isClosed

  /** Sends a message to the app, as the opened page would. */
  post(data: object) {
    return this.page.evaluate(
      data => (window as unknown as BrowserWindow).inAppBrowser.send('message', { data }),
      data,
    )
  }
}
