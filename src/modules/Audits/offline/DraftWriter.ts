import type { FileAttachment } from '@/components/molecules/Attachments/types'
import { isDeepEqual } from '@/helpers/isDeepEqual'
import { logError } from '@/telemetry/logError'
import { isFilesField } from '../helpers/fieldNames'
import { type AuditResponseDraft, isFilled, removeDraft, writeDraft } from './drafts'
import { tellOtherTabs } from './otherTabs'

function isSame(field: string, one: unknown, other: unknown) {
  if (!isFilled(one) || !isFilled(other)) return isFilled(one) === isFilled(other)
  if (!isFilesField(field)) return isDeepEqual(one, other)
  const [files, others] = [one, other] as [FileAttachment[], FileAttachment[]]
  return files.length === others.length && files.every(({ data }, index) => data === others[index]?.data)
}

const toRecord = ({ id, file: { name, size, type }, data }: FileAttachment): FileAttachment => ({
  id,
  file: { name, size, type },
  data,
})

const toStored = (field: string, value: unknown) =>
  isFilesField(field) ? (value as FileAttachment[] | undefined)?.map(toRecord) : value

/** Keeps a form's entries on the device while the user goes on: one write at a time, the newest next. */
export class DraftWriter {
  private unwritten?: AuditResponseDraft
  private writing = Promise.resolve()
  private hasEnded = false

  constructor(
    private readonly inviteId: string,
    /** What the form began with, from the device or from the server. */
    private written: AuditResponseDraft,
    private readonly reportFailure: () => void,
  ) {}

  /** Whether the device has all this, from another tab, from an earlier visit or from the server. */
  has(values: AuditResponseDraft) {
    return Object.entries(values).every(([field, value]) => isSame(field, value, this.written[field]))
  }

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
    } catch (error) {
      logError('The answers could not be kept on the device', error)
      this.reportFailure()
    }
  }

  /** Leaves the rest as it is, which another tab may have changed. */
  private async store(values: AuditResponseDraft) {
    const { inviteId } = this
    const entries = Object.entries(values)
      .filter(([field, value]) => !isSame(field, value, this.written[field]))
      .map(([field, value]) => [field, toStored(field, value)] as const)
    if (entries.length === 0) return
    const changes = Object.fromEntries(entries)
    await writeDraft(inviteId, changes)
    this.takeOver(changes)
    tellOtherTabs({ inviteId, changes })
  }

  /** The device has got these otherwise. */
  takeOver(changes: AuditResponseDraft) {
    this.written = { ...this.written, ...changes }
  }

  /** The answers have been sent: nothing may bring the draft back. */
  async end() {
    this.hasEnded = true
    await this.writing
    await removeDraft(this.inviteId).catch((error: unknown) =>
      logError('A draft could not be removed', error),
    )
  }
}
