import { OFFLINE_CACHE_TTL } from '@/config/constants'
import { bridge } from '@/native'
import { logError } from '@/telemetry/logError'
import { CacheService } from './CacheService'
import { readInTime } from './deviceDatabase'

const KEY = 'tabRecord'

/** A phone may reload the tab while the user signs in elsewhere. */
const getStorage = () => (bridge.isNative() ? localStorage : sessionStorage)

let cache: CacheService | undefined
let key: string | undefined
let kept: unknown

async function onDevice<Answer>(work: (cache: CacheService) => Promise<Answer>) {
  try {
    return await work((cache ??= new CacheService('tab_records')))
  } catch (error) {
    logError('The device can’t keep what the tab holds', error)
    return undefined
  }
}

/**
 * The key is only in the tab's storage while nobody uses the tab: a duplicate starts with a copy of that storage, and
 * the two tabs would share a record.
 */
function takeKey() {
  key = getStorage().getItem(KEY) ?? key
  getStorage().removeItem(KEY)
}
window.addEventListener('pageshow', takeKey)
window.addEventListener('focus', takeKey)
document.addEventListener('visibilitychange', () => {
  if (!document.hidden) takeKey()
})

let preparation: Promise<void> | undefined

/**
 * To be called early, as a page that is being left has no time to open the database. Also clears up after closed tabs:
 * reading a record removes it if it has expired.
 */
export function prepareTabRecord() {
  preparation ??= onDevice(async records => {
    for (const each of await records.keys()) if (each !== key) await records.getValue(each)
  })
}

/**
 * Stores a value that only this tab can read, after its page has been reloaded. The short version is what remains if
 * the device has no room for the whole value.
 */
export async function keepTabRecord(record: unknown, short: unknown) {
  key ??= crypto.randomUUID()
  const ownKey = key
  getStorage().setItem(KEY, ownKey)
  if (record === kept) return
  kept = record
  const store = (value: unknown) => onDevice(records => records.setValue(ownKey, value, OFFLINE_CACHE_TTL))
  await Promise.all([store(short), store(record)])
}

export async function readTabRecord<Stored>() {
  takeKey()
  const ownKey = key
  return ownKey ? onDevice(records => readInTime(records.getValue<Stored>(ownKey))) : undefined
}

export async function removeTabRecord() {
  const ownKey = key
  kept = undefined
  if (ownKey) await onDevice(records => records.remove(ownKey))
}

/** Removes the records of all tabs. */
export function forgetTabRecords() {
  kept = undefined
  return onDevice(records => records.flush())
}
