import { get, promisifyRequest, set } from 'idb-keyval'
import { DeviceStore } from './DeviceStore'

interface AuditStateCacheRecord<Value> {
  value: Value
}

/** The key of what lists need to know of an unfinished audit. */
export const outlineKey = (inviteId: string) => `outline ${inviteId}`
const allOutlines = () => IDBKeyRange.bound(outlineKey(''), outlineKey('~'))

/** Unfinished audits and the state of their synchronisation. They never expire. */
export class AuditStateCacheService extends DeviceStore {
  private static instance?: AuditStateCacheService

  static getInstance() {
    AuditStateCacheService.instance ??= new AuditStateCacheService('audit_state_cache')
    return AuditStateCacheService.instance
  }

  async getValue<Value>(key: string) {
    const record = await get<AuditStateCacheRecord<Value>>(key, this.store)
    return record?.value
  }

  setValue(key: string, value: unknown) {
    return set(key, { value }, this.store)
  }

  /** The outlines of the unfinished audits in which something is filled in. */
  async getOutlines<Outline extends { isEmpty: boolean }>() {
    const outlines = await this.store('readonly', records =>
      promisifyRequest(records.getAll(allOutlines()) as IDBRequest<Outline[]>),
    )
    return outlines.filter(({ isEmpty }) => !isEmpty)
  }

  /** Replaces a value with the result of `change`, atomically. */
  changeValue<Value>(key: string, change: (value: Value | undefined) => Value) {
    return this.changeRecord<AuditStateCacheRecord<Value>>(key, record => ({ value: change(record?.value) }))
  }
}
