/*
 * Checks against an in-memory IndexedDB that each queued entry and its outline without photos stay
 * in step through every kind of write, and that the queue recovers from a closed connection.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { OfflineQueueService } from './OfflineQueueService'

const queue = OfflineQueueService.getInstance()

/**
 * The note starts with `data:` but holds no base64 content, so the outline has to keep it. With
 * empty content, the result is also the outline expected for an entry with a photo.
 */
const toEntry = (content: string) => ({
  url: 'https://gateway.example/v1/audits',
  method: 'post',
  data: { note: 'data: none', photos: [{ name: 'door.png', content }] },
})

test('an overview of what waits leaves out the photos, and follows every change', async () => {
  const photo = 'data:image/png;base64,QUJD'
  await queue.setValue('a', toEntry(photo))
  expect(await queue.getValue('a')).toEqual(toEntry(photo))
  expect(await queue.getAll()).toEqual([{ k: 'a', v: toEntry('') }])

  await queue.changeValue('a', entry => entry && { ...entry, method: 'patch' })
  expect(await queue.getValue('a')).toEqual({ ...toEntry(photo), method: 'patch' })
  expect(await queue.getAll()).toEqual([{ k: 'a', v: { ...toEntry(''), method: 'patch' } }])

  // `changeValue` and `remove` delete the outline in separate code, so both are tried.
  await queue.changeValue('a', () => undefined)
  expect(await queue.getAll()).toEqual([])
  await queue.setValue('b', toEntry(photo))
  await queue.remove('b')
  expect(await queue.getAll()).toEqual([])
})

test('a database that the browser has closed is opened again', async () => {
  await queue.setValue('a', toEntry(''))
  // oxlint-disable-next-line typescript/unbound-method -- below it is called with its database
  const beginTransaction = IDBDatabase.prototype.transaction
  vi.spyOn(IDBDatabase.prototype, 'transaction').mockImplementationOnce(function begin(
    this: IDBDatabase,
    ...details
  ) {
    // Beginning a transaction on a closed connection throws an `InvalidStateError`. The mock
    // applies once, so the attempt on the reopened database succeeds.
    this.close()
    return beginTransaction.apply(this, details)
  })
  expect(await queue.getAll()).toHaveLength(1)
  await queue.remove('a')
  expect(await queue.getAll()).toEqual([])
})
