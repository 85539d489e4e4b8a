import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { AuditStateCacheService } from '@/services/AuditStateCacheService'
import { readDraft } from './drafts'
import { DraftWriter } from './DraftWriter'

const cache = AuditStateCacheService.getInstance()
const photo = (name: string) => ({ file: { name, size: 3, type: 'image/png' }, data: `data:,${name}` })
const reportFailure = vi.fn()
const openForm = async (id = 'invite') => new DraftWriter(id, await readDraft(id), reportFailure)
const isWritten = (expected: object, id = 'invite') => expect.poll(() => readDraft(id)).toEqual(expected)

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
  for (const text of ['W', 'We', 'Wet']) writer.write({ a: text, attachments_a, attachments_b })
  await isWritten({ a: 'Wet', attachments_a })
  writer.write({ a: 'Wet floor', attachments_a, attachments_b })
  await isWritten({ a: 'Wet floor', attachments_a })
  const written = put.mock.calls.map(([, key]) => key)
  expect(written.filter(key => key !== 'invite')).toEqual(['invite attachments_a'])
})

test('a photo that was removed does not come back, an emptied form leaves nothing', async () => {
  const writer = await openForm()
  writer.write({ a: 'Wet', attachments_a: [photo('door')] })
  await isWritten({ a: 'Wet', attachments_a: [photo('door')] })
  writer.write({ a: 'Wet', attachments_a: [] })
  await isWritten({ a: 'Wet' })
  const next = await openForm()
  next.write({ a: '', attachments_a: [], stars: 0 })
  await expect.poll(() => cache.getValue('invite')).toBeUndefined()
})

test('nothing is written after the answers have been sent', async () => {
  const writer = await openForm()
  writer.write({ a: 'Wet' })
  writer.write({ a: 'Wet floor' })
  const ending = writer.end()
  writer.write({ a: 'late' })
  await ending
  await writer.writeNewest()
  expect(await readDraft('invite')).toEqual({})
})

test('a full disk is reported, and what it refused is tried again with the next change', async () => {
  const writer = await openForm()
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  vi.spyOn(cache, 'transact').mockRejectedValueOnce(new DOMException('full', 'QuotaExceededError'))
  writer.write({ a: 'Wet', attachments_a: [photo('door')] })
  await expect.poll(() => reportFailure).toHaveBeenCalledOnce()
  writer.write({ a: 'Wet floor', attachments_a: [photo('door')] })
  await isWritten({ a: 'Wet floor', attachments_a: [photo('door')] })
})
