import { SECOND } from '@/config/constants'
import { AuditStateCacheService, outlineKey } from '@/services/AuditStateCacheService'
import { logError } from '@/telemetry/logError'
import { getFilesField } from '../helpers/fieldNames'
import type { AuditSurvey, AuditSurveyResponse } from '../types/Audits'
import { MOVED_INVITES, type MovedInvites } from './movedInvites'

/** The values of an audit's form, by field name. */
export type AuditResponseDraft = Record<string, unknown>

interface FieldRecord {
  field: string
  value: unknown
}

/** What lists need to know of a draft. */
export interface DraftOutline {
  inviteId: string
  /** The audit with the questions that the user answers, as the server may drop it meanwhile. */
  survey: AuditSurvey
  changedAt: number
  isEmpty: boolean
}

const transact = (work: (records: IDBObjectStore) => void) =>
  AuditStateCacheService.getInstance().transact(work)

/** Each field has its own record, so that typing rewrites no photos, and a tab writes only its changes. */
const fieldKey = (inviteId: string, field: string) => `${inviteId} ${field}`
const allFields = (inviteId: string) => IDBKeyRange.bound(`${inviteId} `, `${inviteId}!`)

/** The names of fields with files have the same beginning, so their records form a key range. */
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
 * Passes the invite's current id, followed by the local ones that it had before: a form that was open at the
 * time still writes to those.
 */
function withIds(records: IDBObjectStore, inviteId: string, work: (ids: [string, ...string[]]) => void) {
  read<{ value: MovedInvites } | undefined>(records.get(MOVED_INVITES), record => {
    const moved = record?.value ?? {}
    const current = moved[inviteId] ?? inviteId
    work([current, ...Object.keys(moved).filter(id => moved[id] === current)])
  })
}

function deleteDraft(records: IDBObjectStore, inviteId: string) {
  records.delete(allFields(inviteId))
  records.delete(outlineKey(inviteId))
}

function copyDraft(records: IDBObjectStore, from: string, to: string) {
  read<FieldRecord[]>(records.getAll(allFields(from)), fields => {
    for (const record of fields) records.put(record, fieldKey(to, record.field))
  })
  read<DraftOutline | undefined>(records.get(outlineKey(from)), outline => {
    if (outline) records.put({ ...outline, inviteId: to }, outlineKey(to))
  })
}

export const isFilled = (value: unknown) => Boolean(value) && !(Array.isArray(value) && value.length === 0)

export const isEmptyDraft = (values: AuditResponseDraft) => !Object.values(values).some(isFilled)

const withoutEmpty = (values: AuditResponseDraft) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => isFilled(value)))

export interface StoredDraft {
  /** Without empty fields. */
  values: AuditResponseDraft
  /** The fields whose files have not been read yet. */
  unread: string[]
}

/** Reads the draft without its files, as photos are large and can be loaded later. */
export async function readDraftTexts(inviteId: string): Promise<StoredDraft> {
  const values: AuditResponseDraft = {}
  const unread: string[] = []
  await transact(records =>
    withIds(records, inviteId, ([current, ...former]) => {
      for (const id of former) {
        copyDraft(records, id, current)
        deleteDraft(records, id)
      }
      // The requests of a transaction complete in order, so the copies above are finished by then.
      read(records.count(), () => {
        const { files, others } = splitFields(current)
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

/** The files of a field, even if the audit's id has changed since its form was opened. */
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

/** The whole draft, without empty fields. */
export async function readDraft(inviteId: string): Promise<AuditResponseDraft> {
  const { values, unread } = await readDraftTexts(inviteId)
  for (const field of unread) values[field] = await readFiles(inviteId, field)
  return withoutEmpty(values)
}

/** The outlines of all drafts that are not empty, the latest last. */
export async function readDraftOutlines() {
  const outlines = await AuditStateCacheService.getInstance().getOutlines<DraftOutline>()
  return outlines.toSorted((a, b) => a.changedAt - b.changedAt)
}

/** Writes the fields without reading anything first, as the page may be about to close. */
export const writeDraft = (outline: DraftOutline, changes: AuditResponseDraft) =>
  AuditStateCacheService.getInstance().write(records => {
    const { inviteId } = outline
    records.put(outline, outlineKey(inviteId))
    for (const [field, value] of Object.entries(changes))
      records.put({ field, value } satisfies FieldRecord, fieldKey(inviteId, field))
  })

export const removeDraft = (inviteId: string) =>
  transact(records =>
    withIds(records, inviteId, ids => {
      for (const id of ids) deleteDraft(records, id)
    }),
  )

/** Answers only contain the second in which they were given. */
export const isNewer = ({ changedAt }: DraftOutline, { responseDate }: AuditSurveyResponse) =>
  changedAt > Date.parse(responseDate) + SECOND

/** Removes the draft from which the answer was made, unless the user has changed it since. */
export const removeAnsweredDraft = (inviteId: string, answer: AuditSurveyResponse) =>
  transact(records =>
    withIds(records, inviteId, ids => {
      for (const id of ids)
        read<DraftOutline | undefined>(records.get(outlineKey(id)), outline => {
          if (!outline || !isNewer(outline, answer)) deleteDraft(records, id)
        })
    }),
  ).catch((error: unknown) => logError('A draft could not be removed', error))

/** Moves a new audit's draft to the id that the server has given it. */
export const moveDraft = (localId: string, serverId: string) =>
  transact(records => {
    read<{ value: MovedInvites } | undefined>(records.get(MOVED_INVITES), moved =>
      records.put({ value: { ...moved?.value, [localId]: serverId } }, MOVED_INVITES),
    )
    copyDraft(records, localId, serverId)
    deleteDraft(records, localId)
  })
