import { get, set } from 'idb-keyval'
import { DeviceStore } from './DeviceStore'

/** Half-filled audits and when they were last synchronised; nothing here expires. */
export class AuditStateCacheService extends DeviceStore {
  private static instance?: AuditStateCacheService

  static getInstance() {
    AuditStateCacheService.instance ??= new AuditStateCacheService('audit_state_cache')
    return AuditStateCacheService.instance
  }

  async getValue<Value>(key: string) {
    const record = await get<{ value: Value }>(key, this.store)
    return record?.value
  }

  setValue(key: string, value: unknown) {
    return set(key, { value }, this.store)
  }
}
