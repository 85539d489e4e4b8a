import { useEffect } from 'react'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { reloadWithInputs } from '@/helpers/keptInput'
import { getTokenOwner } from '../helpers/tokensHelpers'

function startAnewForAnotherUser({ key, oldValue, newValue }: StorageEvent) {
  if (key !== LOCAL_STORAGE_KEYS.ACCESS_TOKEN) return
  if (getTokenOwner(oldValue) !== getTokenOwner(newValue)) void reloadWithInputs()
}

/** A user who signs out in one tab must not stay on screen in the others, nor act there as the next one. */
export function useOtherTabs() {
  useEffect(() => {
    window.addEventListener('storage', startAnewForAnotherUser)
    return () => window.removeEventListener('storage', startAnewForAnotherUser)
  }, [])
}
