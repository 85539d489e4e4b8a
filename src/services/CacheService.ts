import { get, keys, set } from 'idb-keyval'
import { DeviceStore } from './DeviceStore'

const DEFAULT_LIFETIME = 120_000

interface CacheEntry {
  value: unknown
  expireTime: number
}

const isExpired = (entry: CacheEntry) => entry.expireTime <= Date.now()

/** A cache whose values expire. */
export class CacheService extends DeviceStore {
  private static instance?: CacheService

  static getInstance() {
    CacheService.instance ??= new CacheService('app_cache')
    return CacheService.instance
  }

  keys() {
    return keys<string>(this.store)
  }

  async getValue<Value>(key: string): Promise<Value | undefined> {
    const entry = await get<CacheEntry>(key, this.store)
    if (!entry) return undefined
    if (!isExpired(entry)) return entry.value as Value
    await this.removeExpired(key)
    return undefined
  }

  setValue(key: string, value: unknown, lifetime = DEFAULT_LIFETIME) {
    return set(key, { value, expireTime: Date.now() + lifetime } satisfies CacheEntry, this.store)
  }

  /** Replaces a cached value with the result of `change`, atomically. Its expiry stays the same. */
  changeValue<Value>(key: string, change: (value: Value) => Value) {
    return this.changeRecord<CacheEntry>(
      key,
      entry => entry && { ...entry, value: change(entry.value as Value) },
    )
  }

  /** Checks the expiry again, because the entry may have been replaced after it was read. */
  private removeExpired(key: string) {
    return this.changeRecord<CacheEntry>(key, entry => (entry && isExpired(entry) ? undefined : entry))
  }
}
