import type { Page } from '@playwright/test'
import { ANDROID, type PhoneSettings, type PhoneWindow, startPhoneShell } from './phoneShell'

/** A fake phone. It responds to calls of plugins, and tests can send its events. */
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

  /** The options of all calls of a plugin's method so far: callsOf('Browser.open'). */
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
