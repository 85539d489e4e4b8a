import { createContext, type ComponentType } from 'react'

interface PageWidgets {
  NotificationsWidget: ComponentType<{ hide?: boolean }>
  AccountWidget: ComponentType<{ hide?: boolean }>
}

const NoWidget = () => null

export const noPageWidgets: PageWidgets = { NotificationsWidget: NoWidget, AccountWidget: NoWidget }

/** The widgets at the end of every page's title bar. Provided by the app frame. */
export const PageWidgetsContext = createContext(noPageWidgets)
