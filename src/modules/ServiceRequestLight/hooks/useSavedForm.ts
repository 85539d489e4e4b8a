import { useEffect, useEffectEvent, useState } from 'react'
import { getServiceRequestLight } from '../helpers/savedForm'
import type { ServiceRequestLightForm } from '../types/serviceRequestLight'
import type { RequestDraft } from './useRequestDraft'

/** Restores the saved form on a new visit, unless the user has entered something. True once it has. */
export function useSavedForm({ isUntouched, change }: RequestDraft) {
  const [isRestored, setIsRestored] = useState(false)

  const restore = useEffectEvent((saved: Partial<ServiceRequestLightForm>) => {
    if (!isUntouched || saved.title === undefined) return
    change(saved)
    setIsRestored(true)
  })
  useEffect(() => {
    let isOnScreen = true
    void getServiceRequestLight().then(saved => isOnScreen && restore(saved))
    return () => {
      isOnScreen = false
    }
  }, [])
  return isRestored
}
