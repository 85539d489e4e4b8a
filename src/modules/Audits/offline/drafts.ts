import type { FileAttachment } from '@/components/molecules/Attachments/types'
import { AuditStateCacheService } from '@/services/AuditStateCacheService'
import { MOVED_INVITES, type MovedInvites } from './movedInvites'

/** What an audit's form holds, by the names of its fields. */
export type AnswerValues = Record<string, unknown>

interface FilesRecord {
  field: string
  value: FileAttachment[]
}

const transact = (work: (records: IDBObjectStore) => void) =>
  AuditStateCacheService.getInstance().transact(work)

/** The texts stand under the invite's id; files follow in records of their own, so that a keystroke writes none. */
const filesKey = (inviteId: string, field: string) => `${inviteId} ${field}`
const allFiles = (inviteId: string) => IDBKeyRange.bound(`${inviteId} `, `${inviteId}!`)

function read<Result>(request: IDBRequest<Result>, use: (result: Result) => void) {
  request.addEventListener('success', () => use(request.result))
}

/** An open form knows only the id that its audit had when it was opened. */
function withCurrentId(records: IDBObjectStore, inviteId: string, work: (currentId: string) => void) {
  read<{ value: MovedInvites } | undefined>(records.get(MOVED_INVITES), moved =>
    work(moved?.value[inviteId] ?? inviteId),
  )
}

const isFilled = (value: unknown) => Boolean(value) && !(Array.isArray(value) && value.length === 0)

export const isEmptyDraft = (values: AnswerValues) => !Object.values(values).some(isFilled)

/** What the user had entered, without what was left empty. */
export async function readDraft(inviteId: string): Promise<AnswerValues> {
  const values: AnswerValues = {}
  await transact(records =>
    withCurrentId(records, inviteId, id => {
      read<{ value: AnswerValues } | undefined>(
        records.get(id),
        texts => void Object.assign(values, texts?.value),
      )
      read<FilesRecord[]>(records.getAll(allFiles(id)), files => {
        for (const { field, value } of files) values[field] = value
      })
    }),
  )
  return Object.fromEntries(Object.entries(values).filter(([, value]) => isFilled(value)))
}

/** Writes all texts, and the files of the given fields. */
export const writeDraft = (
  inviteId: string,
  texts: AnswerValues,
  changedFiles: Record<string, FileAttachment[]>,
) =>
  transact(records =>
    withCurrentId(records, inviteId, id => {
      records.put({ value: texts }, id)
      for (const [field, value] of Object.entries(changedFiles))
        records.put({ field, value } satisfies FilesRecord, filesKey(id, field))
    }),
  )

export const removeDraft = (inviteId: string) =>
  transact(records =>
    withCurrentId(records, inviteId, id => {
      records.delete(id)
      records.delete(allFiles(id))
    }),
  )

/** Goes on with an audit's answers under the id that the server has given it. */
export const moveDraft = (localId: string, serverId: string) =>
  transact(records => {
    read<{ value: MovedInvites } | undefined>(records.get(MOVED_INVITES), moved =>
      records.put({ value: { ...moved?.value, [localId]: serverId } }, MOVED_INVITES),
    )
    read<object | undefined>(records.get(localId), texts => {
      if (texts) records.put(texts, serverId)
    })
    read<FilesRecord[]>(records.getAll(allFiles(localId)), files => {
      for (const record of files) records.put(record, filesKey(serverId, record.field))
    })
    records.delete(localId)
    records.delete(allFiles(localId))
  })
