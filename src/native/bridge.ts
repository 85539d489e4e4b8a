/** What the client asks of the phone; on the web, `src/native` answers with what a browser has. */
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
  /** When it shows first; at once when absent, and a day from now when it shows every day. */
  at?: Date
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

/** A page shown inside the app, whose loads and messages reach the app; in a browser it is a plain new window. */
export interface InAppBrowser {
  onLoadStart: (listener: (url: string) => void) => void
  onLoadStop: (listener: (url: string) => void) => void
  onExit: (listener: () => void) => void
  /** Hears what the page posts. */
  onMessage: (listener: (data: unknown) => void) => void
  close: () => void
}

/** Something to come, for the user's own calendar. */
export interface CalendarEntry {
  /** The same for the same thing, so that a calendar that has it already need not add it again. */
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
  /** Shares the document as a PDF, or prints it. */
  sharePdf: (html: string) => Promise<void>

  /** Opens the phone's editor for a new entry, or hands out a file that calendars take. */
  addToCalendar: (entry: CalendarEntry) => Promise<void>

  camera: { permission: () => Promise<Permission>; requestPermission: () => Promise<Permission> }
  /** The app has one: it shows the camera's picture behind the page and reads on until it is stopped. */
  scanner: { start: (onRead: (text: string) => void) => Promise<void>; stop: () => Promise<void> }
  geolocation: (options: PositionOptions) => Promise<{ latitude: number; longitude: number }>

  push: {
    isAvailable: () => boolean
    requestPermission: () => Promise<Permission>
    /** Listens and asks for a token; the returned function removes these listeners only. */
    register: (events: PushEvents) => Promise<Unlisten>
    removeAllListeners: () => Promise<void>
    /** Takes the app's notifications of this title off the phone's screen. */
    removeDelivered: (title: string) => Promise<void>
  }
  localNotifications: {
    schedule: (notifications: LocalNotification[]) => Promise<void>
    /** The ids of those that are still to show. Android forgets a daily one here once it has shown. */
    pending: () => Promise<number[]>
    cancel: (ids: number[]) => Promise<void>
    onTapped: (listener: (data: PushMessage['data']) => void) => Unlisten
  }
  tracking: { status: () => Promise<Permission>; request: () => Promise<Permission> }
}
