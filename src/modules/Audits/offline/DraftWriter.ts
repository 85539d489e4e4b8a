import type { FileAttachment } from '@/components/molecules/Attachments/types'
import { isDeepEqual } from '@/helpers/isDeepEqual'
import { logError } from '@/telemetry/logError'
import { isFilesField } from '../helpers/fieldNames'
import type { AuditSurvey } from '../types/Audits'
import {
  type AuditResponseDraft,
  isEmptyDraft,
  isFilled,
  removeDraft,
  type StoredDraft,
  writeDraft,
} from './drafts'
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

/** The audit with its questions, without any answers. */
const toQuestions = (survey: AuditSurvey): AuditSurvey => ({
  ...survey,
  response: undefined,
  unsentAnswer: undefined,
  refused: undefined,
  newestQuestions: undefined,
})

interface FormState {
  values: AuditResponseDraft
  survey: AuditSurvey
  changedAt: number
}

/** Stores a form's values on the device: one write at a time, and always the latest values. */
export class DraftWriter {
  private unwritten?: FormState
  /** The stored values. */
  private written: AuditResponseDraft
  private writing = Promise.resolve()
  private hasNewQuestions = false
  private hasEnded = false

  constructor(
    private readonly inviteId: string,
    private readonly draft: StoredDraft,
    private readonly reportFailure: () => void,
  ) {
    this.written = draft.values
  }

  /** Whether all these values are stored. */
  has(values: AuditResponseDraft) {
    return Object.entries(values).every(([field, value]) => isSame(field, value, this.written[field]))
  }

  /** New questions are stored also if no value has changed. */
  write(state: Omit<FormState, 'changedAt'>, hasNewQuestions = false) {
    this.hasNewQuestions ||= hasNewQuestions
    const isWaiting = this.unwritten !== undefined
    this.unwritten = { ...state, changedAt: Date.now() }
    if (!isWaiting) this.writing = this.writing.then(this.writeNewest)
  }

  /** Doesn't wait for a running write, as the phone may suspend the app before that has finished. */
  readonly writeNewest = async () => {
    const state = this.unwritten
    this.unwritten = undefined
    if (!state || this.hasEnded) return
    try {
      await this.store(state)
    } catch (error) {
      logError('The answers could not be kept on the device', error)
      this.reportFailure()
    }
  }

  /** Writes only the changed fields, as another tab may have changed the others. */
  private async store({ values, survey, changedAt }: FormState) {
    const { inviteId, draft } = this
    const entries = Object.entries(values)
      .filter(([field, value]) => !isSame(field, value, this.written[field]))
      .map(([field, value]) => [field, toStored(field, value)] as const)
    if (entries.length === 0 && !this.hasNewQuestions) return
    const changes = Object.fromEntries(entries)
    const isEmpty = isEmptyDraft(values) && draft.unread.length === 0
    await writeDraft({ inviteId, survey: toQuestions(survey), changedAt, isEmpty }, changes)
    this.hasNewQuestions = false
    this.takeOver(changes)
    tellOtherTabs({ inviteId, changes })
  }

  /** To be called with values that are stored already, for example by another tab. */
  takeOver(changes: AuditResponseDraft) {
    this.written = { ...this.written, ...changes }
  }

  /** To be called when another tab has sent the draft: the next change then stores all values. */
  startAnew() {
    this.written = {}
  }

  /** To be called when the answer has been sent. Deletes the draft, and ignores later changes. */
  async end() {
    this.hasEnded = true
    await this.writing
    await removeDraft(this.inviteId).catch((error: unknown) =>
      logError('A draft could not be removed', error),
    )
    tellOtherTabs({ inviteId: this.inviteId })
  }
}
