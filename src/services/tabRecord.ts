import { OFFLINE_CACHE_TTL } from '@/config/constants'
import { bridge } from '@/native'
import { logError } from '@/telemetry/logError'
import { CacheService } from './CacheService'
import { readInTime } from './deviceDatabase'

const KEY = 'tabRecord'

type TabRecord = Record<string, unknown>

/** A phone may reload the tab while the user signs in elsewhere. */
const getStorage = () => (bridge.isNative() ? localStorage : sessionStorage)

let cache: CacheService | undefined
let key: string | undefined
/** What the device has under the key. */
let kept: TabRecord = {}

async function onDevice<Answer>(work: (cache: CacheService) => Promise<Answer>) {
  try {
    return await work((cache ??= new CacheService('tab_records')))
  } catch (error) {
    logError('The device can’t keep what the tab holds', error)
    return undefined
  }
}

/** Lets the tab's next page find the record. It may be the last user's, while a guest uses the device. */
export function leaveTabRecord() {
  if (key) getStorage().setItem(KEY, key)
}

/**
 * A browser's tab has the key in its storage only while nobody uses it: a duplicate starts with a copy of that storage,
 * and the two tabs would share a record. A phone app has one page, and may also crash while it is used.
 */
function takeKey() {
  key = getStorage().getItem(KEY) ?? key
  if (!bridge.isNative()) getStorage().removeItem(KEY)
}
window.addEventListener('pageshow', ({ persisted }) => {
  // On the way back to this page, the last one may have changed the record.
  if (persisted) void readTabRecord()
  else takeKey()
})
window.addEventListener('focus', takeKey)
document.addEventListener('visibilitychange', () => {
  if (!document.hidden) takeKey()
})

/**
 * Stores values that only this tab can read, after its page has been reloaded. Each has its own place: those that have
 * not changed are not written again, and one for which the device has no room leaves the others.
 */
export async function keepTabRecord(record: TabRecord) {
  key ??= crypto.randomUUID()
  if (bridge.isNative()) leaveTabRecord()
  const prefix = key
  const changes = Object.keys({ ...kept, ...record }).filter(name => kept[name] !== record[name])
  kept = record
  const remove = (name: string) => onDevice(records => records.remove(prefix + name))
  const store = (name: string) =>
    onDevice(async records => {
      try {
        await records.setValue(prefix + name, record[name], OFFLINE_CACHE_TTL)
      } catch (error) {
        // Its last value must not come back in its place.
        if (kept[name] === record[name]) await remove(name)
        throw error
      }
    })
  await Promise.all(changes.map(name => (name in record ? store(name) : remove(name))))
}

async function readRecord(records: CacheService, prefix: string): Promise<TabRecord> {
  const keys = (await records.keys()).filter(each => each.startsWith(prefix))
  const values = keys.map(async each => [each.slice(prefix.length), await records.getValue(each)] as const)
  return Object.fromEntries(await Promise.all(values))
}

export async function readTabRecord() {
  takeKey()
  const prefix = key
  if (prefix) kept = (await onDevice(records => readInTime(readRecord(records, prefix)))) ?? {}
  return kept
}

let cleaning: Promise<unknown> | undefined

/** Clears up after closed tabs: reading a record removes it if it has expired. */
export function removeOldTabRecords() {
  cleaning ??= onDevice(records => readRecord(records, ''))
}

/** Removes the records of all tabs. */
export function forgetTabRecords() {
  kept = {}
  return onDevice(records => records.flush())
}
