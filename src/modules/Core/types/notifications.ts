/** One in-app notification; empty texts stand for absent ids. */
export interface NotificationItem {
  id: string
  title: string
  message: string
  notificationDate: string
  serviceId?: string
  contentId?: string
  eventId?: string
  surveyId?: string
  auditId?: string
  acknowledged: boolean
  acknowledgedOn?: string | null
  contentType?: string
  linkUrl?: string
}

export interface NotificationsPage {
  items: NotificationItem[]
  /** Counted from 0. */
  pageIndex: number
  pageSize: number
  total: number
  unreadNotificationCount: number
}
