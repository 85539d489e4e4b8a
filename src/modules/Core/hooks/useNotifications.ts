import { useEffect } from 'react'
import { bridge } from '@/native'

/** Starts push notifications for a phone user. Browsers don't load the code for them. */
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
