/** Missing ids may be empty texts. */
export interface NotificationItem {
  id: string
  title: string
  message: string
  notificationDate: string
  /**
   * Test the optional ids for truthiness, as a comparison with undefined would let an empty text
   * through.
   */
  serviceId?: string
  contentId?: string
  eventId?: string
  surveyId?: string
  auditId?: string
  acknowledged: boolean
  /**
   * Can be null or absent, so check it before reading it as a date.
   */
  acknowledgedOn?: string | null
  contentType?: string
  linkUrl?: string
}

export interface NotificationsPage {
  items: NotificationItem[]
  /** Zero-based. */
  pageIndex: number
  pageSize: number
  total: number
  unreadNotificationCount: number
}
