import type { Page } from '@playwright/test'
import { ANDROID, type PhoneSettings, type PhoneWindow, startPhoneShell } from './phoneShell'

/** The phone around the app: its plugins answer, and the test plays its events. */
export class Phone {
  constructor(private readonly page: Page) {}

  /** From the next page load on the client runs in the phone app. */
  async install(settings: Partial<PhoneSettings> = {}) {
    await this.page.addInitScript(startPhoneShell, { ...ANDROID, ...settings })
  }

  send(event: string, data: unknown) {
    return this.page.evaluate(([event, data]) => (window as unknown as PhoneWindow).phone.send(event, data), [
      event,
      data,
    ] as const)
  }

  /** What the app has asked of a plugin so far: callsOf('Browser.open'). */
  callsOf(name: string) {
    return this.page.evaluate(
      name =>
        (window as unknown as PhoneWindow).phone.calls
          .filter(call => call.name === name)
          .map(({ options }) => options),
      name,
    )
  }
}
