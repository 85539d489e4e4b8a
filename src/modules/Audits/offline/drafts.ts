import { AuditStateCacheService } from '@/services/AuditStateCacheService'
import { getFilesField } from '../helpers/fieldNames'
import { MOVED_INVITES, type MovedInvites } from './movedInvites'

/** What an audit's form holds, by the names of its fields. */
export type AuditResponseDraft = Record<string, unknown>

/** Where earlier versions kept all texts; what has been changed since stands in the fields' own records. */
interface TextsRecord {
  value: AuditResponseDraft
}

interface FieldRecord {
  field: string
  value: unknown
}

const transact = (work: (records: IDBObjectStore) => void) =>
  AuditStateCacheService.getInstance().transact(work)

/** Each field has a record of its own: a keystroke writes no photo, and two tabs write only what each has changed. */
const fieldKey = (inviteId: string, field: string) => `${inviteId} ${field}`
const allFields = (inviteId: string) => IDBKeyRange.bound(`${inviteId} `, `${inviteId}!`)

/** The fields with files lie side by side, as their names begin alike. */
function splitFields(inviteId: string) {
  const [first, end] = [fieldKey(inviteId, getFilesField('')), fieldKey(inviteId, getFilesField('~'))]
  return {
    files: IDBKeyRange.bound(first, end),
    others: [IDBKeyRange.bound(`${inviteId} `, first), IDBKeyRange.bound(end, `${inviteId}!`)],
  }
}

function read<Result>(request: IDBRequest<Result>, use: (result: Result) => void) {
  request.addEventListener('success', () => use(request.result))
}

/**
 * Passes the invite's present id and, after it, those that it had on this device: a form that was open at that time
 * goes on writing under the old one.
 */
function withIds(records: IDBObjectStore, inviteId: string, work: (ids: [string, ...string[]]) => void) {
  read<{ value: MovedInvites } | undefined>(records.get(MOVED_INVITES), record => {
    const moved = record?.value ?? {}
    const current = moved[inviteId] ?? inviteId
    work([current, ...Object.keys(moved).filter(id => moved[id] === current)])
  })
}

function deleteDraft(records: IDBObjectStore, inviteId: string) {
  records.delete(inviteId)
  records.delete(allFields(inviteId))
}

function copyDraft(records: IDBObjectStore, from: string, to: string) {
  read<TextsRecord | undefined>(records.get(from), texts => {
    if (texts) records.put(texts, to)
  })
  read<FieldRecord[]>(records.getAll(allFields(from)), fields => {
    for (const record of fields) records.put(record, fieldKey(to, record.field))
  })
}

export const isFilled = (value: unknown) => Boolean(value) && !(Array.isArray(value) && value.length === 0)

export const isEmptyDraft = (values: AuditResponseDraft) => !Object.values(values).some(isFilled)

const withoutEmpty = (values: AuditResponseDraft) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => isFilled(value)))

export interface StoredDraft {
  /** Without what was left empty. */
  values: AuditResponseDraft
  /** The fields whose files are still to be read. */
  unread: string[]
}

/** What the user had entered. Photos are large, and can be read after it. */
export async function readDraftTexts(inviteId: string): Promise<StoredDraft> {
  const values: AuditResponseDraft = {}
  const unread: string[] = []
  await transact(records =>
    withIds(records, inviteId, ([current, ...former]) => {
      for (const id of former) {
        copyDraft(records, id, current)
        deleteDraft(records, id)
      }
      // The requests of a transaction are answered in their order, those of the copies too.
      read(records.count(), () => {
        const { files, others } = splitFields(current)
        read<TextsRecord | undefined>(records.get(current), texts => void Object.assign(values, texts?.value))
        for (const range of others)
          read<FieldRecord[]>(records.getAll(range), fields => {
            for (const { field, value } of fields) values[field] = value
          })
        read(records.getAllKeys(files), keys => {
          for (const key of keys as string[]) unread.push(key.slice(fieldKey(current, '').length))
        })
      })
    }),
  )
  return { values: withoutEmpty(values), unread }
}

/** The files of a field, also where the audit has got another id since its form was opened. */
export async function readFiles(inviteId: string, field: string) {
  let files: unknown
  await transact(records =>
    withIds(records, inviteId, ids => {
      for (const id of ids)
        read<FieldRecord | undefined>(records.get(fieldKey(id, field)), record => {
          if (record) files = record.value
        })
    }),
  )
  return files
}

/** All that the user had entered, without what was left empty. */
export async function readDraft(inviteId: string): Promise<AuditResponseDraft> {
  const { values, unread } = await readDraftTexts(inviteId)
  for (const field of unread) values[field] = await readFiles(inviteId, field)
  return withoutEmpty(values)
}

/** Writes the given fields at once, also those left empty: the page may not live to ask anything first. */
export const writeDraft = (inviteId: string, changes: AuditResponseDraft) =>
  AuditStateCacheService.getInstance().write(records => {
    for (const [field, value] of Object.entries(changes))
      records.put({ field, value } satisfies FieldRecord, fieldKey(inviteId, field))
  })

export const removeDraft = (inviteId: string) =>
  transact(records =>
    withIds(records, inviteId, ids => {
      for (const id of ids) deleteDraft(records, id)
    }),
  )

/** Goes on with an audit's answers under the id that the server has given it. */
export const moveDraft = (localId: string, serverId: string) =>
  transact(records => {
    read<{ value: MovedInvites } | undefined>(records.get(MOVED_INVITES), moved =>
      records.put({ value: { ...moved?.value, [localId]: serverId } }, MOVED_INVITES),
    )
    copyDraft(records, localId, serverId)
    deleteDraft(records, localId)
  })
