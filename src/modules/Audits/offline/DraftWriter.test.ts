/*
 * Checks DraftWriter together with the functions of drafts, on an IndexedDB that lives in memory.
 * A test opens a form by reading the stored draft into a writer, enters whole sets of values, and
 * polls the storage, since entering gives no promise to wait for. Two writers for the same invite
 * play two tabs, and direct calls of takeOver and startAnew replace the messages between them.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { AuditStateCacheService } from '@/services/AuditStateCacheService'
import { auditInvites, toSurvey } from '../mocks/bodies'
import { type AuditResponseDraft, readDraft } from './drafts'
import { DraftWriter } from './DraftWriter'

const cache = AuditStateCacheService.getInstance()
/**
 * The same name gives the same data, by which files are compared, so a second photo('door') counts
 * as unchanged.
 */
const photo = (name: string) => ({ file: { name, size: 3, type: 'image/png' }, data: `data:,${name}` })
const reportFailure = vi.fn()
const survey = { ...toSurvey(auditInvites[0]!), inviteId: 'invite' }
async function openForm() {
  const writer = new DraftWriter('invite', { values: await readDraft('invite'), unread: [] }, reportFailure)
  return Object.assign(writer, { enter: (values: AuditResponseDraft) => writer.write({ values, survey }) })
}
const getWritten = () => readDraft('invite')

// The tests share one invite id, so a draft left by one would become the starting values of the
// next.
beforeEach(async () => {
  vi.restoreAllMocks()
  reportFailure.mockReset()
  await cache.flush()
})

test('of quick changes the last one stays, and each photo is written once', async () => {
  const put = vi.spyOn(IDBObjectStore.prototype, 'put')
  const writer = await openForm()
  const attachments_a = [photo('door')]
  const attachments_b = undefined
  // These changes come before the queued write can run, so it finds only 'Wet'.
  for (const text of ['W', 'We', 'Wet']) writer.enter({ a: text, attachments_a, attachments_b })
  await expect.poll(getWritten).toEqual({ a: 'Wet', attachments_a })
  writer.enter({ a: 'Wet floor', attachments_a, attachments_b })
  await expect.poll(getWritten).toEqual({ a: 'Wet floor', attachments_a })
  const written = put.mock.calls.map(([, key]) => key).filter(key => key !== 'outline invite')
  expect(written).toEqual(['invite a', 'invite attachments_a', 'invite a'])
})

test('of two tabs each writes only what was changed there', async () => {
  const [one, other] = [await openForm(), await openForm()]
  one.enter({ a: 'Wet', b: '', stars: 0, attachments_a: [photo('door')] })
  await expect.poll(getWritten).toEqual({ a: 'Wet', attachments_a: [photo('door')] })
  // The empty a and attachments_a equal what this writer knows to be stored, namely nothing, so
  // they don't erase the other tab's values.
  other.enter({ a: '', b: 'Cold', stars: 0, attachments_a: [] })
  await expect.poll(getWritten).toEqual({ a: 'Wet', b: 'Cold', attachments_a: [photo('door')] })
})

test('what is added after another tab has sent the answer is kept together with it', async () => {
  const [one, other] = [await openForm(), await openForm()]
  one.enter({ a: 'Wet' })
  await expect.poll(getWritten).toEqual({ a: 'Wet' })
  other.takeOver({ a: 'Wet' })
  await one.end()
  // Without this, a would still count as stored, and only b would be written to the deleted draft.
  other.startAnew()
  other.enter({ a: 'Wet', b: 'Cold' })
  await expect.poll(getWritten).toEqual({ a: 'Wet', b: 'Cold' })
})

test('a photo that was removed does not come back, an emptied form leaves nothing', async () => {
  const writer = await openForm()
  writer.enter({ a: 'Wet', attachments_a: [photo('door')] })
  await expect.poll(getWritten).toEqual({ a: 'Wet', attachments_a: [photo('door')] })
  // The empty list is stored over the photo, and readDraft leaves out empty fields.
  writer.enter({ a: 'Wet', attachments_a: [] })
  await expect.poll(getWritten).toEqual({ a: 'Wet' })
  const next = await openForm()
  next.enter({ a: '', attachments_a: [], stars: 0 })
  await expect.poll(getWritten).toEqual({})
})

test('nothing is written after the answers have been sent', async () => {
  const writer = await openForm()
  writer.enter({ a: 'Wet' })
  writer.enter({ a: 'Wet floor' })
  // Ending sets its flag at once, before the queued write runs, so not even 'Wet floor' is stored.
  const ending = writer.end()
  writer.enter({ a: 'late' })
  await ending
  await writer.writeNewest()
  expect(await readDraft('invite')).toEqual({})
})

test('a full disk is reported, and what it refused is tried again with the next change', async () => {
  const writer = await openForm()
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  vi.spyOn(cache, 'write').mockRejectedValueOnce(new DOMException('full', 'QuotaExceededError'))
  writer.enter({ a: 'Wet', attachments_a: [photo('door')] })
  await expect.poll(() => reportFailure).toHaveBeenCalledOnce()
  // The refused values were not noted as written, so the unchanged photo is stored now too.
  writer.enter({ a: 'Wet floor', attachments_a: [photo('door')] })
  await expect.poll(getWritten).toEqual({ a: 'Wet floor', attachments_a: [photo('door')] })
})
