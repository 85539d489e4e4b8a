import { useCallback, useEffect, useSyncExternalStore } from 'react'
import {
  changeInput,
  endSending,
  getInput,
  isOnPages,
  openInput,
  releaseInput,
  restartInput,
  startSending,
  watchInput,
} from '../keptInput'
import { useLoginStatus } from './useLoginStatus'
import { useUnsentInput } from './useUnsentInput'

const nothing = {}

/**
 * The input of a form whose pages are below `path`. It survives remounts and the end of the page, and is dropped when
 * the user leaves the form, unless it has been submitted: after a failure, it doesn't have to be entered again. With a
 * `siteId`, it starts empty for another site.
 */
export function useKeptInput<Entries extends object>(path: string, siteId = '') {
  const { contactId } = useLoginStatus().user
  const owner = `${contactId} ${siteId}`
  const watch = useCallback((listener: () => void) => watchInput(path, listener), [path])
  const input = useSyncExternalStore(watch, () => getInput(path))
  useEffect(() => openInput(path, owner), [path, owner])

  const ownInput = input?.owner === owner ? input : undefined
  const entries: Partial<Entries> = ownInput?.entries ?? nothing
  useUnsentInput(Object.keys(entries).length > 0)

  return {
    entries,
    /** Merges into the latest entries, not those of the last render: a file may finish loading while the user types. */
    change: (fields: Partial<Entries>) =>
      changeInput(path, owner, { entries: { ...getInput(path)?.entries, ...fields }, isUntouched: false }),
    /** Whether it has been submitted and its outcome not been shown: then it stays when the user leaves the form. */
    isHeld: ownInput?.isHeld ?? false,
    /** Ends `isHeld`, unless the input is on its way. */
    release: () => releaseInput(path, owner),
    sending: ownInput?.sending,
    startSending: () => startSending(path, owner),
    endSending: (hasFailed = false) => endSending(path, owner, hasFailed),
    restart: (entries: Partial<Entries> = {}) => restartInput(path, owner, entries),
    isOnPages: () => isOnPages(path),
  }
}
