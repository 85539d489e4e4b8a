export type Platform = 'web' | 'ios' | 'android'

export type Unlisten = () => void

interface DeviceInfo {
  platform: Platform
  /** An identifier of this installation. */
  id: string
}

export interface PushMessage {
  title?: string
  body?: string
  data: { objectId?: string; regardingEntity?: string; type?: string; url?: string }
}

interface LocalNotification {
  id: number
  title: string
  body: string
  /** The first one shows in a day. Other notifications show at once. */
  repeatsDaily?: boolean
  data?: PushMessage['data']
}

interface PushEvents {
  onRegistered: (token: string) => void
  onRegistrationFailed: (error: unknown) => void
  onReceived: (message: PushMessage) => void
  onTapped: (message: PushMessage) => void
}

interface OpenOptions {
  target?: string
  toolbarColor?: string
  presentationStyle?: 'fullscreen' | 'popover'
}

/**
 * A page that opens inside the app, which gets its loads and messages. In a browser it is a normal new window, and no
 * listener is called.
 */
export interface InAppBrowser {
  onLoadStart: (listener: (url: string) => void) => void
  onLoadStop: (listener: (url: string) => void) => void
  onExit: (listener: () => void) => void
  /** Called with the data that the page posts. */
  onMessage: (listener: (data: unknown) => void) => void
  close: () => void
}

/** An event for the user's own calendar. */
export interface CalendarEntry {
  /** Identifies the event, so that a calendar doesn't add it twice. */
  id: string
  title: string
  location: string
  notes: string
  url: string
  categories: string[]
  start: Date
  end: Date
}

export type Permission = 'granted' | 'denied' | 'prompt'

/** The phone's services. `webBridge` offers what browsers have of them. */
export interface Bridge {
  platform: () => Platform
  isNative: () => boolean
  device: () => Promise<DeviceInfo>

  app: {
    info: () => Promise<{ version: string; build: string }>
    onResume: (listener: () => void) => Unlisten
    onPause: (listener: () => void) => Unlisten
    onUrlOpen: (listener: (url: string) => void) => Unlisten
    onBackButton: (listener: (canGoBack: boolean) => void) => Unlisten
    /** Puts the app in the background, as Android's back button does on an app's first page. */
    minimize: () => Promise<void>
  }
  network: {
    /** The last known state, without asking the device. */
    isConnected: () => boolean
    status: () => Promise<boolean>
    onChange: (listener: (connected: boolean) => void) => Unlisten
  }
  keyboard: { onShow: (listener: () => void) => Unlisten; onHide: (listener: () => void) => Unlisten }
  hideSplashScreen: () => Promise<void>

  openInBrowser: (url: string, options?: OpenOptions) => Promise<void>
  openInApp: (
    url: string,
    options: Record<string, string>,
    target?: '_blank' | '_self',
  ) => Promise<InAppBrowser>

  share: (content: { title: string; url: string; dialogTitle?: string }) => Promise<void>
  shareFile: (file: { filename: string; base64Data: string; contentType: string }) => Promise<void>
  /** Opens the print dialog, which also saves and shares the document as a PDF. */
  printHtml: (html: string) => Promise<void>

  /** Opens the phone's editor for a new event. In a browser, downloads a calendar file. */
  addToCalendar: (entry: CalendarEntry) => Promise<void>

  camera: { permission: () => Promise<Permission>; requestPermission: () => Promise<Permission> }
  /** The app's only scanner. It shows the camera image behind the page, and reports codes until it is stopped. */
  scanner: { start: (onRead: (text: string) => void) => Promise<void>; stop: () => Promise<void> }
  geolocation: (options: PositionOptions) => Promise<{ latitude: number; longitude: number }>

  push: {
    isAvailable: () => boolean
    requestPermission: () => Promise<Permission>
    /** Adds listeners and requests a token. The returned function removes only these listeners. */
    register: (events: PushEvents) => Promise<Unlisten>
    removeAllListeners: () => Promise<void>
    /** Removes the app's notifications with this title from the phone's screen. */
    removeDelivered: (title: string) => Promise<void>
  }
  localNotifications: {
    schedule: (notifications: LocalNotification[]) => Promise<void>
    /** The ids of scheduled notifications. */
    pending: () => Promise<number[]>
    cancel: (ids: number[]) => Promise<void>
    onTapped: (listener: (data: PushMessage['data']) => void) => Unlisten
  }
  tracking: { status: () => Promise<Permission>; request: () => Promise<Permission> }
}
