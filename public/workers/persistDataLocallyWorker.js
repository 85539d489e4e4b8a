// @ts-check
importScripts('scripts/idb-keyval.js')

/** @typedef {import('../../src/store/persistedEntries').PersistWorkerMessage} PersistWorkerMessage */
/** @type {{ idbKeyval: typeof import('idb-keyval') }} */
const { idbKeyval } = /** @type {any} */ (self)
const { del, get, keys, set } = idbKeyval

/** @param {(userId: string) => boolean} isUnwanted */
async function deleteEntriesOfUsers(isUnwanted) {
  for (const key of await keys()) {
    const userId = (await get(key))?.userId
    if (userId && isUnwanted(userId)) await del(key)
  }
}

/** @param {PersistWorkerMessage} message */
function handle(message) {
  if (!('type' in message)) return set(message.info.key, message.info.val)
  if (message.type === 'LOGGED_IN') return deleteEntriesOfUsers(userId => userId !== message.info.userId)
  return deleteEntriesOfUsers(() => true)
}

let previous = Promise.resolve()

/** Handles one message after the other, so that the last write of a key wins and a clean-up sees all entries. */
self.addEventListener('message', ({ data }) => {
  previous = previous
    .then(() => handle(data))
    .catch(error => console.error('The device did not keep the data', error))
    .then(() => self.postMessage('finished'))
})
