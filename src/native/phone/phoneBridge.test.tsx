/*
 * Runs the phone bridge against mocked plugins, for cases where timing, platform or a permission
 * decides the outcome. A test sets the plugins' answers on the shared `phone` mocks, mostly builds
 * a bridge for one platform, and then checks its results or the calls that reached the plugins.
 * The mocks keep their calls and answers from test to test, so some tests clear them first.
 */
import { expect, test, vi } from 'vitest'
import { toPushMessage } from './notifications'
import { createPhoneBridge } from './phoneBridge'

type Listen = (event: string, listener: (status: { connected: boolean }) => void) => Promise<unknown>

/**
 * Vitest moves vi.mock calls above the imports. The functions that their factories use must exist
 * by then, which vi.hoisted ensures.
 */
const phone = vi.hoisted(() => ({
  listenToApp: vi.fn<Listen>(),
  listenToNetwork: vi.fn<Listen>(),
  getNetwork: vi.fn<() => Promise<{ connected: boolean }>>(),
  share: vi.fn<(content: object) => Promise<void>>(),
  checkPush: vi.fn<() => Promise<{ receive: string }>>(),
  requestPush: vi.fn<() => Promise<{ receive: string }>>(),
  checkReminders: vi.fn<() => Promise<{ display: string }>>(),
  schedule: vi.fn<() => Promise<void>>(),
  writeFile: vi.fn<(file: object) => Promise<{ uri: string }>>(),
  getInfo: vi.fn<() => Promise<{ iOSVersion?: number }>>(),
  askForCalendar: vi.fn<() => Promise<void>>(),
  editEvent: vi.fn<(entry: object) => Promise<void>>(),
}))

vi.mock('@capacitor/app', () => ({ App: { addListener: phone.listenToApp } }))
vi.mock('@capacitor/network', () => ({
  Network: { addListener: phone.listenToNetwork, getStatus: phone.getNetwork },
}))
vi.mock('@capacitor/device', () => ({ Device: { getInfo: phone.getInfo } }))
vi.mock('@ebarooni/capacitor-calendar', () => ({
  CapacitorCalendar: {
    requestWriteOnlyCalendarAccess: phone.askForCalendar,
    createEventWithPrompt: phone.editEvent,
  },
}))
vi.mock('@capacitor/share', () => ({ Share: { share: phone.share } }))
vi.mock('@capacitor/filesystem', () => ({
  Directory: { Cache: 'CACHE' },
  Filesystem: { writeFile: phone.writeFile },
}))

vi.mock('@capacitor/push-notifications', () => ({
  PushNotifications: { checkPermissions: phone.checkPush, requestPermissions: phone.requestPush },
}))

vi.mock('@capacitor/local-notifications', () => ({
  LocalNotifications: { checkPermissions: phone.checkReminders, schedule: phone.schedule },
}))

test('requests know without waiting whether the phone is connected', async () => {
  // Set before the bridge is created, as its network part asks for the status at once.
  phone.getNetwork.mockResolvedValue({ connected: false })
  const { network } = createPhoneBridge('android')
  // Until the status arrives, isConnected falls back on navigator.onLine, hence the polling.
  await expect.poll(() => network.isConnected()).toBe(false)
  // The second argument is the bridge's own listener. Calling it plays a change of the network.
  const [, tell] = phone.listenToNetwork.mock.lastCall!
  tell({ connected: true })
  expect(network.isConnected()).toBe(true)
})

test('a connection lost while the phone still tells of it is lost', async () => {
  let answer = (_status: { connected: boolean }) => {}
  // Keeps the promise's resolve function, so that the test decides when the status arrives.
  phone.getNetwork.mockReturnValue(new Promise(resolve => (answer = resolve)))
  // Otherwise the poll below would be satisfied by the previous test's call, and `tell` would
  // reach that test's bridge.
  phone.listenToNetwork.mockClear()
  const { network } = createPhoneBridge('android')
  await expect.poll(() => phone.listenToNetwork).toHaveBeenCalled()
  const [, tell] = phone.listenToNetwork.mock.lastCall!
  // The change is told first and the older status arrives after it. The bridge sets the status
  // only where nothing is known yet, so false must survive the later true.
  tell({ connected: false })
  answer({ connected: true })
  // The mock hands out the same promise again, so by the end of this wait the bridge's first
  // request has its answer too.
  await network.status()
  expect(network.isConnected()).toBe(false)
})

test('a listener given up before its plugin has loaded ends too', async () => {
  const remove = vi.fn<() => void>()
  phone.listenToApp.mockResolvedValue({ remove })
  const stop = createPhoneBridge('ios').app.onResume(() => undefined)
  // The plugin is still being imported here, so there is no handle yet. `stop` has to wait for it
  // and then remove it.
  expect(phone.listenToApp).not.toHaveBeenCalled()
  stop()
  await expect.poll(() => remove).toHaveBeenCalledOnce()
})

test('a shared file stays in the app’s cache, whatever its name, and a closed sheet is no error', async () => {
  // One of the messages that `share` ignores, so shareFile has to resolve in spite of it.
  phone.share.mockRejectedValue(new Error('Share canceled'))
  const uri = 'file:///cache/.._plan.pdf'
  phone.writeFile.mockResolvedValue({ uri })
  await createPhoneBridge('ios').shareFile({
    filename: '../plan.pdf',
    base64Data: 'JVBERi0x',
    contentType: 'application/pdf',
  })
  // The slash has become an underscore: `../plan.pdf` turns into the plain name `.._plan.pdf`,
  // which can't lead out of the cache folder.
  expect(phone.writeFile).toHaveBeenCalledWith({ path: '.._plan.pdf', data: 'JVBERi0x', directory: 'CACHE' })
  expect(phone.share).toHaveBeenCalledWith({ files: [uri] })
})

test.each([
  { before: 'prompt', isAsked: true, permission: 'granted' },
  { before: 'prompt-with-rationale', isAsked: false, permission: 'denied' },
  { before: 'denied', isAsked: false, permission: 'denied' },
])('a user is asked for pushes once: $before', async ({ before, isAsked, permission }) => {
  phone.checkPush.mockResolvedValue({ receive: before })
  // A request would be granted, so 'denied' can only come from the check before it. The reset also
  // clears the calls counted for the previous row.
  phone.requestPush.mockReset().mockResolvedValue({ receive: 'granted' })
  expect(await createPhoneBridge('android').push.requestPermission()).toBe(permission)
  expect(phone.requestPush).toHaveBeenCalledTimes(isAsked ? 1 : 0)
})

test.each([
  ['granted', 1],
  ['prompt', 0],
  ['denied', 0],
])(
  'with the permission %s a reminder reaches the plugin, which may ask for it, %i times',
  async (display, times) => {
    phone.checkReminders.mockResolvedValue({ display })
    // Clears the call of the 'granted' row, which would otherwise count for the rows after it.
    phone.schedule.mockClear()
    await createPhoneBridge('ios').localNotifications.schedule([{ id: 1, title: 'Audits', body: 'Unsent' }])
    expect(phone.schedule).toHaveBeenCalledTimes(times)
  },
)

// The limit is 170,000: 160,703 lies below it and asks once, while 170,000 itself no longer does.
// Android returns before the version is read.
test.each([
  ['ios', 160_703, 1],
  ['ios', 170_000, 0],
  ['android', undefined, 0],
] as const)('on %s %s the calendar asks for access %d times', async (platform, iOSVersion, times) => {
  phone.getInfo.mockResolvedValue({ iOSVersion })
  phone.askForCalendar.mockClear()
  const day = { start: new Date(), end: new Date() }
  const event = { id: 'yoga', title: 'Yoga', location: '', notes: '', url: '', categories: [], ...day }
  await createPhoneBridge(platform).addToCalendar(event)
  expect(phone.askForCalendar).toHaveBeenCalledTimes(times)
  // The editor opens in each case, whether access was asked for or not.
  expect(phone.editEvent).toHaveBeenLastCalledWith(expect.objectContaining({ title: 'Yoga' }))
})

// The first message has its texts only in the data, the second its objectId only in the alert.
// Both must give the same result; toMatchObject passes over the other fields, which are undefined
// here.
test.each([
  ['Android with the texts among the data', { data: { title: 'Menu', body: 'New', objectId: '7' } }],
  [
    'iOS with the data in the alert',
    { title: 'Menu', body: 'New', data: { aps: { alert: { objectId: '7' } } } },
  ],
])('a push message from %s', (_name, message) =>
  expect(toPushMessage(message)).toMatchObject({ title: 'Menu', body: 'New', data: { objectId: '7' } }),
)
