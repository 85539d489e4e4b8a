/*
 * Brings the system's tracking permission into the store, the page and the cookies. The answer is
 * dispatched first, then marked on the root element, and after a refusal existing telemetry
 * cookies are deleted.
 */
import { useEffect } from 'react'
import { isIosMobile } from '@/helpers/isIosMobile'
import { bridge } from '@/native'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { setDataTracking } from '../state/actions'

const TELEMETRY_COOKIES = ['ai_user', 'ai_session']

function forgetTelemetry() {
  for (const name of TELEMETRY_COOKIES) {
    // An expiry in the past makes the browser delete the cookie; the path must match the one it
    // was set with.
    document.cookie = `${name}=; expires=Thu, 01 Jan 1970 00:00:00 UTC; path=/;`
  }
}

async function requestPermission() {
  const status = await bridge.tracking.status()
  // The system's question is asked only in the state 'prompt'; an earlier 'denied' gives false
  // without asking again.
  return (status === 'prompt' ? await bridge.tracking.request() : status) === 'granted'
}

/** On iOS, asks for permission to track the user. Without it, there are no telemetry cookies and no cookie banner. */
export function useDataTracking() {
  const dispatch = useAppDispatch()
  const isAllowed = useAppSelector(state => state.Core.user.useDataTracking)

  useEffect(() => {
    if (!isIosMobile() || isAllowed) return
    requestPermission()
      .then(dataTracking => {
        dispatch(setDataTracking({ dataTracking }))
        document.documentElement.toggleAttribute('data-tracking-refused', !dataTracking)
        if (!dataTracking) forgetTelemetry()
      })
      .catch((error: unknown) => console.error('Tracking authorization failed', error))
  }, [isAllowed, dispatch])
}
