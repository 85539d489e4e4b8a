import { DEFAULT_PAGE_SIZE } from '@/config/constants'
import { getCoreConfigs } from '../../config'
import { mockResponse } from '../../mocks/mockResponse'
import type { NotificationItem, NotificationsPage } from '../../types/notifications'
import { getNotificationsConfig } from '../coreConfig'
import { mergePages } from './mergePages'

interface NotificationsRequest {
  pageIndex?: number
  pageSize?: number
  startDateTimeUtc?: Date
}

type NotificationsAnswer =
  NotificationItem[] | (Omit<NotificationsPage, 'items'> & { data: NotificationItem[] })

const { api, getListBaseUrl, closeNotificationBaseUrl, closeNotificationParam } = getNotificationsConfig()

function toPage(answer: NotificationsAnswer): NotificationsPage {
  if (!Array.isArray(answer)) {
    const { data: items, pageIndex, pageSize, total, unreadNotificationCount } = answer
    return { items, pageIndex, pageSize, total, unreadNotificationCount }
  }
  const { length } = answer
  return { items: answer, pageIndex: 0, pageSize: length, total: length, unreadNotificationCount: length }
}

export const notificationsApi = api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getNotifications: build.query<NotificationsPage, NotificationsRequest>({
      query: ({ pageIndex = 0, pageSize = DEFAULT_PAGE_SIZE, startDateTimeUtc = new Date() }) => ({
        url: getListBaseUrl,
        method: 'GET',
        params: { startDateTimeUtc, pageIndex, pageSize },
        opts: { useErrorBoundary: false },
        mockData: getCoreConfigs().isResponsePaginated
          ? mockResponse.getNotifications
          : mockResponse.getNotificationsList,
      }),
      transformResponse: toPage,
      serializeQueryArgs: ({ endpointName }) => endpointName,
      merge: mergePages,
      forceRefetch: ({ currentArg, previousArg }) => currentArg !== previousArg,
      providesTags: ['notifications'],
    }),

    closeNotification: build.mutation<unknown, { notificationId: string }>({
      query: ({ notificationId }) => ({
        url: closeNotificationBaseUrl(notificationId),
        method: 'POST',
        data: closeNotificationParam(notificationId),
        // The user reads on; the bell tells that it is still unread.
        opts: { useErrorBoundary: false },
      }),
      async onQueryStarted({ notificationId }, { dispatch, queryFulfilled }) {
        let wasUnread = false
        const mark = (acknowledged: boolean) =>
          dispatch(
            notificationsApi.util.updateQueryData('getNotifications', {}, page => {
              const item = page.items.find(({ id }) => id === notificationId)
              if (!item || item.acknowledged === acknowledged) return
              item.acknowledged = acknowledged
              item.acknowledgedOn = acknowledged ? new Date().toISOString() : null
              page.unreadNotificationCount = Math.max(
                0,
                page.unreadNotificationCount + (acknowledged ? -1 : 1),
              )
              wasUnread = acknowledged
            }),
          )
        mark(true)
        try {
          await queryFulfilled
        } catch {
          if (wasUnread) mark(false)
        }
      },
    }),
  }),
})

export const { useGetNotificationsQuery, useLazyGetNotificationsQuery, useCloseNotificationMutation } =
  notificationsApi
