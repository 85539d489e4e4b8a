import { expect, type Locator, type Page } from '@playwright/test'

const MOST_STOPS = 80

/**
 * Records what the page's live regions announce. If a region is inserted together with its text, only an alert counts.
 */
function noteAnnouncements() {
  const REGIONS = '[aria-live], [role="status"], [role="alert"]'
  const known = new Set<Element>()
  const heard: string[] = []
  Object.assign(window, { heard })

  function findRegions({ target, addedNodes }: MutationRecord) {
    const place = target instanceof Element ? target : target.parentElement
    const alerts = [...addedNodes].flatMap(node =>
      node instanceof Element
        ? [node, ...node.querySelectorAll('*')].filter(element => element.matches('[role="alert"]'))
        : [],
    )
    const around = place?.closest(REGIONS)
    return around && known.has(around) ? [around, ...alerts] : alerts
  }
  new MutationObserver(records => {
    for (const region of new Set(records.flatMap(findRegions))) {
      const text = region.textContent.trim()
      if (text && !region.closest('[aria-hidden="true"], [inert]')) heard.push(text)
    }
    for (const region of document.querySelectorAll(REGIONS)) known.add(region)
  }).observe(document, { childList: true, characterData: true, subtree: true })
}

/** A user with a keyboard and a screen reader. */
export class Listener {
  constructor(private readonly page: Page) {}

  /** To be called before the first page opens. */
  async start() {
    await this.page.addInitScript(noteAnnouncements)
  }

  /** Waits until the text is announced, and discards all earlier announcements. */
  async hears(text: string) {
    const findText = () =>
      this.page.evaluate(wanted => {
        const { heard } = window as unknown as { heard: string[] }
        const index = heard.findIndex(said => said.includes(wanted))
        return heard.splice(0, index + 1).at(-1) ?? heard.join(' | ')
      }, text)
    await expect.poll(findText).toContain(text)
  }

  async tabTo(control: Locator, key = 'Tab') {
    await control.waitFor()
    for (let stops = 0; stops < MOST_STOPS; stops++) {
      await this.page.keyboard.press(key)
      if (await control.evaluate(element => element === document.activeElement)) return
    }
    throw new Error(`The Tab key does not lead to ${String(control)}`)
  }

  tabBackTo(control: Locator) {
    return this.tabTo(control, 'Shift+Tab')
  }

  async press(control: Locator) {
    await this.tabTo(control)
    await this.page.keyboard.press('Enter')
  }
}
