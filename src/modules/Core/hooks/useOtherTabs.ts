import { useEffect } from 'react'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { reloadWithInputs } from '@/helpers/keptInput'
import { getTokenOwner } from '../helpers/tokensHelpers'

function reloadForAnotherUser({ key, oldValue, newValue }: StorageEvent) {
  if (key !== LOCAL_STORAGE_KEYS.ACCESS_TOKEN) return
  if (getTokenOwner(oldValue) !== getTokenOwner(newValue)) void reloadWithInputs()
}

/**
 * Reloads this tab when another one signs the user out, or somebody else in. Otherwise the last user's data
 * would stay on screen, and actions here would be the next user's.
 */
export function useOtherTabs() {
  useEffect(() => {
    window.addEventListener('storage', reloadForAnotherUser)
    return () => window.removeEventListener('storage', reloadForAnotherUser)
  }, [])
}
