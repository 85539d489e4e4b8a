import { createStore, promisifyRequest, type UseStore } from 'idb-keyval'
import { SECOND } from '@/config/constants'
import { inTime } from '@/helpers/misc/wait'

// Safari keeps the page that a user leaves, frozen, together with its open transactions: they would lock every later
// page out of the database. So none may wait for a page that is gone.

/** For transactions whose requests are all made at once, so that they complete even if the page is frozen. */
export const inOneStep =
  (store: UseStore): UseStore =>
  (mode, work) =>
    store(mode, records => {
      const result = work(records)
      records.transaction.commit()
      return result
    })

const waitingForPage = new Set<IDBTransaction>()
let isPageLeft = false

globalThis.window?.addEventListener('pagehide', () => {
  isPageLeft = true
  for (const transaction of waitingForPage) transaction.abort()
})
globalThis.window?.addEventListener('pageshow', () => (isPageLeft = false))

const untilPageReturns = () =>
  new Promise(resolve => {
    window.addEventListener('pageshow', resolve, { once: true })
  })

/** For transactions that read before they write: aborted when the user leaves the page, and retried on their return. */
export async function inSteps(store: UseStore, work: (records: IDBObjectStore) => void): Promise<void> {
  if (isPageLeft) await untilPageReturns()
  try {
    await store('readwrite', async records => {
      const { transaction } = records
      waitingForPage.add(transaction)
      work(records)
      await promisifyRequest(transaction).finally(() => waitingForPage.delete(transaction))
    })
  } catch (error) {
    // Only the abort on `pagehide` has no error.
    if (error) throw error
    await inSteps(store, work)
  }
}

/** The database that the persistence worker writes to. */
export const persistedStore = inOneStep(createStore('keyval-store', 'keyval'))

const TIMEOUT = 4 * SECOND

/** Resolves with undefined when the database does not answer in time: for data that the client can do without. */
export const readInTime = <Value>(answer: Promise<Value>) => inTime(answer, TIMEOUT)
