import { OFFLINE_CACHE_TTL } from '@/config/constants'
import { bridge } from '@/native'
import { logError } from '@/telemetry/logError'
import { CacheService } from './CacheService'
import { readInTime } from './deviceDatabase'

const KEY = 'tabRecord'

/** A phone may reload the tab while the user signs in elsewhere. */
const getStorage = () => (bridge.isNative() ? localStorage : sessionStorage)

async function onDevice<Answer>(work: (cache: CacheService) => Promise<Answer>) {
  try {
    return await work(CacheService.getInstance())
  } catch (error) {
    logError('The device can’t keep what the tab holds', error)
    return undefined
  }
}

/** Stores a value that only this tab can read, after its page has been reloaded. */
export function keepTabRecord(record: unknown) {
  const key = getStorage().getItem(KEY) ?? `${KEY} ${crypto.randomUUID()}`
  getStorage().setItem(KEY, key)
  return onDevice(cache => cache.setValue(key, record, OFFLINE_CACHE_TTL))
}

export async function readTabRecord<Stored>() {
  const key = getStorage().getItem(KEY)
  return key ? onDevice(cache => readInTime(cache.getValue<Stored>(key))) : undefined
}

export async function removeTabRecord() {
  const key = getStorage().getItem(KEY)
  if (key) await onDevice(cache => cache.remove(key))
}
