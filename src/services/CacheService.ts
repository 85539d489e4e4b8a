import { get, promisifyRequest, set } from 'idb-keyval'
import { DeviceStore } from './DeviceStore'

const DEFAULT_LIFETIME = 120_000

interface CacheEntry {
  value: unknown
  expireTime: number
}

const isExpired = (entry: CacheEntry) => entry.expireTime <= Date.now()

/** Values that expire. */
export class CacheService extends DeviceStore {
  private static instance?: CacheService

  static getInstance() {
    CacheService.instance ??= new CacheService('app_cache')
    return CacheService.instance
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

  /** Looks again while removing, since the entry may have been written anew after it was read. */
  private removeExpired(key: string) {
    return this.store('readwrite', entries => {
      const request = entries.get(key) as IDBRequest<CacheEntry | undefined>
      request.addEventListener('success', () => {
        if (request.result && isExpired(request.result)) entries.delete(key)
      })
      return promisifyRequest(entries.transaction)
    })
  }
}
