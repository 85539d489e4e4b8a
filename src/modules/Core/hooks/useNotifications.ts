import { useEffect } from 'react'
import { bridge } from '@/native'

/** Brings a signed-in user's notifications to their phone; web users load nothing of it. */
export function useNotifications(contactId: string) {
  useEffect(() => {
    if (!bridge.push.isAvailable() || !contactId) return undefined
    const ending = new AbortController()
    import('../helpers/pushNotifications')
      .then(({ startPushNotifications }) => startPushNotifications(ending.signal))
      .catch((error: unknown) => console.error('Error starting push notifications', error))
    return () => ending.abort()
  }, [contactId])
}
