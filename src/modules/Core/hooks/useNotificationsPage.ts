import { useContext, useEffect } from 'react'
import { IsWaitingContext } from '@/components/templates/WaitingPage/IsWaitingContext'
import { SETUP_OPTIONS } from '@/config/constants'
import { useIsSetupOptionEnabled } from '@/helpers/hooks/useIsSetupOptionEnabled/useIsSetupOptionEnabled'
import { SERVICE } from '@/modules/config/services'
import { useGetNotificationsQuery, useLazyGetNotificationsQuery } from '../api/notifications/notificationsApi'

const FIVE_MINUTES = 300_000
const firstPage = {}

/** Refetches the first page regularly. A `pollingInterval` would repeat the last request, for any page. */
export function useNotificationsPolling(isActive: boolean) {
  const [getNotifications] = useLazyGetNotificationsQuery()
  useEffect(() => {
    if (!isActive) return undefined
    const timer = setInterval(() => void getNotifications({ pageIndex: 0 }), FIVE_MINUTES)
    return () => clearInterval(timer)
  }, [isActive, getNotifications])
}

/** The notifications, refetched by every page that shows them; undefined if the site has turned them off. */
export function useNotificationsPage() {
  const isOff = useIsSetupOptionEnabled(SETUP_OPTIONS.MY_ACCOUNT.disableNotifications, SERVICE.MY_ACCOUNT)
  const isWaiting = useContext(IsWaitingContext)
  const query = useGetNotificationsQuery(firstPage, {
    skip: isOff,
    // The page itself will ask.
    refetchOnMountOrArgChange: !isWaiting,
  })
  return { query, page: isOff ? undefined : query.currentData, isOff }
}
