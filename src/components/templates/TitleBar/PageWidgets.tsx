import { useContext } from 'react'
import { PageWidgetsContext } from './PageWidgetsContext'
import { TitleBar } from './TitleBar'

interface PageWidgetsProps {
  hideNotifications?: boolean
  hideAccount?: boolean
}

/** The notification bell and the account link. A hidden bell stays mounted, because it continues to fetch. */
export function PageWidgets({ hideNotifications = false, hideAccount = false }: PageWidgetsProps) {
  const { NotificationsWidget, AccountWidget } = useContext(PageWidgetsContext)
  return (
    <TitleBar.Widgets>
      <NotificationsWidget hide={hideNotifications} />
      <AccountWidget hide={hideAccount} />
    </TitleBar.Widgets>
  )
}
