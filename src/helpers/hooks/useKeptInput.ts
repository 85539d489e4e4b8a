import { useCallback, useEffect, useSyncExternalStore } from 'react'
import { changeInput, getInput, isOnPages, openInput, watchInput } from '../keptInput'
import { useLoginStatus } from './useLoginStatus'
import { useUnsentInput } from './useUnsentInput'

const nothing = {}

/**
 * What the user has entered on the pages below `path`. It outlives their screens and is gone once the user has left
 * them, unless its sending has begun: after a failure nobody has to enter it twice. Input for a site starts anew for
 * another one.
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
    /** Adds to the latest entries, not to those of the last drawing: a file arrives while the user goes on typing. */
    change: (fields: Partial<Entries>) =>
      changeInput(path, owner, { entries: { ...getInput(path)?.entries, ...fields } }),
    /** Its sending has begun, and nobody has seen the outcome. */
    isHeld: ownInput?.isHeld ?? false,
    /** Its sending begins. */
    hold: () => changeInput(path, owner, { isHeld: true }),
    /** Leaving the pages ends it again. */
    release: () => changeInput(path, owner, { isHeld: false }),
    restart: (entries: Partial<Entries> = {}) => changeInput(path, owner, { entries, isHeld: false }),
    isOnPages: () => isOnPages(path),
  }
}
