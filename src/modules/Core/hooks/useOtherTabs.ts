import { useEffect } from 'react'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { reloadWithInputs } from '@/helpers/keptInput'
import { getTokenOwner } from '../helpers/tokensHelpers'

function reloadForAnotherUser({ key, oldValue, newValue }: StorageEvent) {
  if (key !== LOCAL_STORAGE_KEYS.ACCESS_TOKEN) return
  if (getTokenOwner(oldValue) !== getTokenOwner(newValue)) void reloadWithInputs()
}

const readOwner = () => getTokenOwner(localStorage.getItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN))

/** The way back may lead to a page as it was when the user left it. That page has heard of no change since then. */
function watchReturns() {
  let owner = readOwner()
  const noteOwner = () => (owner = readOwner())
  const compareOwner = ({ persisted }: PageTransitionEvent) => {
    if (persisted && readOwner() !== owner) window.location.reload()
  }
  window.addEventListener('pagehide', noteOwner)
  window.addEventListener('pageshow', compareOwner)
  return () => {
    window.removeEventListener('pagehide', noteOwner)
    window.removeEventListener('pageshow', compareOwner)
  }
}

/**
 * Reloads this page when its user has been signed out elsewhere, or somebody else in. Otherwise the last user's data
 * would stay on screen, and actions here would be the next user's.
 */
export function useOtherTabs() {
  useEffect(() => {
    window.addEventListener('storage', reloadForAnotherUser)
    return () => window.removeEventListener('storage', reloadForAnotherUser)
  }, [])
  useEffect(watchReturns, [])
}
