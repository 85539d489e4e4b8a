import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { OfflineQueueService } from './OfflineQueueService'

const queue = OfflineQueueService.getInstance()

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

  await queue.changeValue('a', () => undefined)
  expect(await queue.getAll()).toEqual([])
  await queue.setValue('b', toEntry(photo))
  await queue.remove('b')
  expect(await queue.getAll()).toEqual([])
})
