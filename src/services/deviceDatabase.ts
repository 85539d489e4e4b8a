import { createStore, promisifyRequest, type UseStore } from 'idb-keyval'
import { SECOND } from '@/config/constants'
import { sleep } from '@/helpers/misc/wait'

// Safari keeps the page that a user leaves, frozen, together with its open transactions: they would lock every later
// page out of the database. So none may wait for a page that is gone.

/** For work that asks for everything at once: the transaction is complete without another word from the page. */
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

/** For work that goes on with what it has read: taken back when the user leaves, and done anew when they return. */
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
    // Only an abort of our own has none.
    if (error) throw error
    await inSteps(store, work)
  }
}

/** What the persistence worker writes. */
export const persistedStore = inOneStep(createStore('keyval-store', 'keyval'))

const PATIENCE = 4 * SECOND

/** The answer, or undefined from a database that is silent: what the client can do without must not hold it up. */
export const readInTime = <Value>(answer: Promise<Value>) =>
  Promise.race([answer, sleep(PATIENCE).then(() => undefined)])
