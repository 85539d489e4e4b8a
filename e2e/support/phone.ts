import type { Page } from '@playwright/test'

type Answers = Record<string, Record<string, unknown>>

interface PhoneWindow {
  phone: {
    calls: { name: string; options: unknown }[]
    send: (event: string, data: unknown) => void
  }
}

const PLUGINS: Answers = {
  App: { getInfo: { version: '1.2.0', build: '12' }, exitApp: null },
  Device: { getId: { identifier: 'phone-1' } },
  Network: { getStatus: { connected: true } },
  SplashScreen: { hide: null },
  Browser: { open: null },
  CapacitorCalendar: { createEventWithPrompt: { id: null } },
  Keyboard: {},
  LocalNotifications: { schedule: null, cancel: null, getPending: { notifications: [] } },
  PushNotifications: {
    checkPermissions: { receive: 'prompt' },
    requestPermissions: { receive: 'granted' },
    register: null,
    removeAllListeners: null,
    getDeliveredNotifications: { notifications: [] },
    removeDeliveredNotifications: null,
  },
}

/** The phone around the app: its plugins answer at once, and the test plays its events. */
export class Phone {
  constructor(private readonly page: Page) {}

  /** From the next page load on the client runs in an Android app of this version. */
  async install(version = '1.2.0') {
    const answers = { ...PLUGINS, App: { ...PLUGINS.App, getInfo: { version, build: '12' } } }
    await this.page.addInitScript((answers: Answers) => {
      const listeners = new Map<string, { event: string; hear: (data: unknown) => void }>()
      // A phone keeps the events that open the app until somebody listens.
      const kept = new Map<string, unknown>()
      const phone: PhoneWindow['phone'] = {
        calls: [],
        send: (sent, data) => {
          const heard = [...listeners.values()].filter(({ event }) => event === sent)
          for (const { hear } of heard) hear(data)
          if (heard.length === 0 && sent === 'appUrlOpen') kept.set(sent, data)
        },
      }
      const toHeader = ([name, methods]: [string, object]) => ({
        name,
        methods: [
          { name: 'addListener', rtype: 'callback' },
          { name: 'removeListener', rtype: 'callback' },
          ...Object.keys(methods).map(method => ({ name: method, rtype: 'promise' })),
        ],
      })
      const Capacitor = {
        PluginHeaders: Object.entries(answers).map(toHeader),
        async nativePromise(plugin: string, method: string, options: unknown) {
          phone.calls.push({ name: `${plugin}.${method}`, options })
          return answers[plugin]?.[method]
        },
        async nativeCallback(
          _plugin: string,
          method: string,
          { eventName, callbackId }: { eventName: string; callbackId?: string },
          hear: (data: unknown) => void,
        ) {
          if (callbackId) listeners.delete(callbackId)
          if (method !== 'addListener') return undefined
          const id = crypto.randomUUID()
          listeners.set(id, { event: eventName, hear })
          if (kept.has(eventName)) hear(kept.get(eventName))
          kept.delete(eventName)
          return id
        },
      }
      Object.assign(window, { androidBridge: {}, Capacitor, phone })
    }, answers)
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
