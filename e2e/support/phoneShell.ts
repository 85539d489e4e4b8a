/** The settings of a fake phone. `ANDROID` has the defaults. */
export interface PhoneSettings {
  /**
   * Decides which marks `startPhoneShell` leaves on `window`, and what `Device.getInfo` answers.
   */
  platform: 'android' | 'ios'
  /** The version of the installed app. */
  version: string
  /** On Android, this is also false behind a firewall that blocks the system's own servers. */
  isConnected: boolean
  /** The user's answer to the permission prompt of the camera, and the time that it takes, in milliseconds. */
  cameraAnswer: 'granted' | 'denied' | 'prompt-with-rationale'
  thinkingTime: number
  /** The errors of calls that fail: { 'Share.share': 'Share canceled' }. */
  refusals: Record<string, string>
  /** Plugins that the phone project was built without. */
  missingPlugins: string[]
}

/**
 * `Phone.install` spreads a test's settings over these, so a given `refusals` or `missingPlugins`
 * replaces the whole default value.
 */
export const ANDROID: PhoneSettings = {
  platform: 'android',
  version: '1.2.0',
  isConnected: true,
  cameraAnswer: 'granted',
  thinkingTime: 0,
  refusals: {},
  missingPlugins: [],
}

/**
 * What the shell adds to `window` for the tests; the client talks to `Capacitor` instead.
 */
export interface PhoneWindow {
  phone: {
    calls: { name: string; options: unknown }[]
    send: (event: string, data: unknown) => void
  }
}

/**
 * With `never` as the parameter, methods with differing options fit into one table. In return, the
 * caller has to cast what it passes.
 */
type Method = (options: never) => unknown

/** Runs in the page before the client does. It replaces the phone app's own script and responds like its plugins. */
export function startPhoneShell({
  platform,
  version,
  isConnected,
  cameraAnswer,
  thinkingTime,
  refusals,
  missingPlugins,
}: PhoneSettings) {
  // Events that are kept if nobody listens yet; others are lost. The list stands inside the
  // function because Playwright sends only the function's source to the page, where constants of
  // this module don't exist.
  const EVENTS_THAT_WAIT = [
    'appUrlOpen',
    'registration',
    'pushNotificationReceived',
    'pushNotificationActionPerformed',
    'localNotificationActionPerformed',
  ]
  // The keys are the ids that `nativeCallback` hands out, by which a listener is removed again.
  const listeners = new Map<string, { plugin: string; event: string; hear: (data: unknown) => void }>()
  const waiting: { event: string; data: unknown }[] = []
  const reminders = new Set<number>()
  // Like the other state here, this starts anew with each page load: a permission that was granted
  // before a reload is back at 'prompt'.
  let camera = 'prompt'
  let isSplashShown = true

  const phone: PhoneWindow['phone'] = {
    calls: [],
    send(event, data) {
      // The copy fixes who hears the event, even if a listener adds or removes others meanwhile.
      const heard = [...listeners.values()].filter(listener => listener.event === event)
      for (const { hear } of heard) hear(data)
      if (heard.length === 0 && EVENTS_THAT_WAIT.includes(event)) waiting.push({ event, data })
    },
  }

  document.addEventListener('DOMContentLoaded', () => {
    // The client may have called `hide` before this event, and then no splash may appear.
    // Otherwise it covers the page until `hide` is called, and takes the clicks meant for what is
    // below.
    if (!isSplashShown || document.getElementById('splash')) return
    const splash = document.createElement('div')
    splash.id = 'splash'
    splash.style.cssText = 'position:fixed;inset:0;z-index:99999;background:#fff'
    document.documentElement.append(splash)
  })

  const nothing = () => undefined
  const plugins: Record<string, Record<string, Method>> = {
    App: { getInfo: () => ({ version, build: '12' }), minimizeApp: nothing },
    AppTrackingTransparency: {
      getStatus: () => ({ status: 'notDetermined' }),
      requestPermission: () => ({ status: 'denied' }),
    },
    BarcodeScanner: { startScan: nothing, stopScan: nothing, removeAllListeners: nothing },
    Browser: { open: nothing, close: nothing },
    CapacitorCalendar: {
      createEventWithPrompt: () => ({ id: null }),
      requestWriteOnlyCalendarAccess: () => ({ result: 'granted' }),
    },
    Camera: {
      checkPermissions: () => ({ camera }),
      async requestPermissions() {
        // Only a permission that isn't granted yet costs the user's thinking time. After a denial
        // the next request waits again.
        if (camera !== 'granted') await new Promise(resolve => setTimeout(resolve, thinkingTime))
        camera = cameraAnswer
        return { camera }
      },
    },
    Device: { getId: () => ({ identifier: 'phone-1' }), getInfo: () => ({ platform, iOSVersion: 160_703 }) },
    Filesystem: { writeFile: ({ path }: { path: string }) => ({ uri: `file:///cache/${path}` }) },
    Keyboard: {},
    LocalNotifications: {
      checkPermissions: () => ({ display: 'granted' }),
      schedule({ notifications }: { notifications: { id: number; schedule?: object }[] }) {
        // Only notifications with a schedule become pending. For { id: 1, schedule: {} } and { id:
        // 2 } the result names both ids, but `getPending` lists 1 alone. No time passes for
        // reminders here: they stay until they are cancelled.
        for (const { id, schedule } of notifications) if (schedule) reminders.add(id)
        return { notifications: notifications.map(({ id }) => ({ id })) }
      },
      getPending: () => ({ notifications: [...reminders].map(id => ({ id })) }),
      cancel({ notifications }: { notifications: { id: number }[] }) {
        for (const { id } of notifications) reminders.delete(id)
      },
      removeDeliveredNotificationsById: nothing,
    },
    Network: {
      getStatus: () => ({ connected: isConnected, connectionType: 'wifi' }),
    },
    Printer: { printHtml: nothing },
    PushNotifications: {
      // A fixed answer: unlike the camera, it stays 'prompt' after a request was granted.
      checkPermissions: () => ({ receive: 'prompt' }),
      requestPermissions: () => ({ receive: 'granted' }),
      register: nothing,
      removeAllListeners: nothing,
      getDeliveredNotifications: () => ({ notifications: [] }),
      removeDeliveredNotifications: nothing,
    },
    Share: { share: () => ({ activityType: 'com.example.mail' }) },
    SplashScreen: {
      hide() {
        isSplashShown = false
        document.getElementById('splash')?.remove()
      },
    },
  }

  // Capacitor builds its plugin objects from these headers. Methods of type 'promise' go through
  // `nativePromise`, those of type 'callback' through `nativeCallback`.
  const toHeader = ([name, methods]: [string, object]) => ({
    name,
    methods: [
      { name: 'addListener', rtype: 'callback' },
      { name: 'removeListener', rtype: 'callback' },
      ...Object.keys(methods).map(method => ({ name: method, rtype: 'promise' })),
    ],
  })
  const Capacitor = {
    PluginHeaders: Object.entries(plugins)
      .filter(([name]) => !missingPlugins.includes(name))
      .map(toHeader),
    async nativePromise(plugin: string, method: string, options: unknown) {
      const name = `${plugin}.${method}`
      // Recorded before the refusal, so that `callsOf` also finds calls that failed.
      phone.calls.push({ name, options })
      // With { 'Share.share': 'Share canceled' } the client's call rejects with that message.
      if (refusals[name]) throw new Error(refusals[name])
      if (method === 'removeAllListeners')
        for (const [id, listener] of listeners) if (listener.plugin === plugin) listeners.delete(id)
      // A method that the table lacks resolves to undefined. A promise, as from the camera's
      // request, is awaited by the caller.
      return plugins[plugin]?.[method]?.(options as never)
    },
    async nativeCallback(
      plugin: string,
      method: string,
      { eventName, callbackId }: { eventName: string; callbackId?: string },
      hear: (data: unknown) => void,
    ) {
      // A removal passes the id that an earlier `addListener` returned, and ends at the next line.
      if (callbackId) listeners.delete(callbackId)
      if (method !== 'addListener') return undefined
      const id = crypto.randomUUID()
      listeners.set(id, { plugin, event: eventName, hear })
      // `splice(0)` empties the queue before the loop, because `send` puts back what still has no
      // listener. If 'registration' and 'appUrlOpen' wait and a listener for 'appUrlOpen' comes,
      // it gets its event at once, and 'registration' waits on.
      for (const { event, data } of waiting.splice(0)) phone.send(event, data)
      return id
    },
  }
  // Capacitor tells the platform by these objects: `androidBridge` means Android, the `bridge`
  // message handler iOS.
  const mark =
    platform === 'android' ? { androidBridge: {} } : { webkit: { messageHandlers: { bridge: {} } } }
  Object.assign(window, { ...mark, Capacitor, phone })
}
