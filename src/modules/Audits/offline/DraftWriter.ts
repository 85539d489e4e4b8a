import type { FileAttachment } from '@/components/molecules/Attachments/types'
import { logError } from '@/telemetry/logError'
import { isFilesField } from '../helpers/fieldNames'
import { type AuditResponseDraft, isEmptyDraft, removeDraft, writeDraft } from './drafts'

const hasSameFiles = (files: FileAttachment[], others: FileAttachment[]) =>
  files.length === others.length && files.every(({ data }, index) => data === others[index]?.data)

const getFiles = (values: AuditResponseDraft, field: string) => (values[field] ?? []) as FileAttachment[]

const toRecord = ({ id, file: { name, size, type }, data }: FileAttachment): FileAttachment => ({
  id,
  file: { name, size, type },
  data,
})

/** Keeps a form's entries on the device while the user goes on: one write at a time, the newest next. */
export class DraftWriter {
  private unwritten?: AuditResponseDraft
  private writing = Promise.resolve()
  private hasEnded = false

  constructor(
    private readonly inviteId: string,
    /** What the device has. */
    private written: AuditResponseDraft,
    private readonly reportFailure: () => void,
  ) {}

  write(values: AuditResponseDraft) {
    const isWaiting = this.unwritten !== undefined
    this.unwritten = values
    if (!isWaiting) this.writing = this.writing.then(this.writeNewest)
  }

  /** Doesn't wait for its turn, because the phone may put the client to sleep before that comes. */
  readonly writeNewest = async () => {
    const values = this.unwritten
    this.unwritten = undefined
    if (!values || this.hasEnded) return
    try {
      await this.store(values)
      this.written = values
    } catch (error) {
      logError('The answers could not be kept on the device', error)
      this.reportFailure()
    }
  }

  private store(values: AuditResponseDraft) {
    if (isEmptyDraft(values)) return removeDraft(this.inviteId)
    const texts: AuditResponseDraft = {}
    const changedFiles: Record<string, FileAttachment[]> = {}
    for (const [name, value] of Object.entries(values)) {
      if (!isFilesField(name)) texts[name] = value
      else if (!hasSameFiles(getFiles(values, name), getFiles(this.written, name)))
        changedFiles[name] = getFiles(values, name).map(toRecord)
    }
    return writeDraft(this.inviteId, texts, changedFiles)
  }

  /** The answers have been sent: nothing may bring the draft back. */
  async end() {
    this.hasEnded = true
    await this.writing
    await removeDraft(this.inviteId)
  }
}
