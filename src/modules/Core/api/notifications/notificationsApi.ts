/*
 * Loads the user's notifications and marks single ones as read. Every answer passes through
 * `toPage`, which gives it one shape, and `mergePages` then adds it to the single cached list.
 * Closing a notification changes that same cached list at once, before the server has answered,
 * and takes the change back if the request fails.
 */
import { DEFAULT_PAGE_SIZE } from '@/config/constants'
import { fillAll, type Received } from '@/helpers/fillMissing'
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

/**
 * The list itself, its entries and their fields may all be missing, so nothing is read from it
 * before `fillAll`.
 */
type ReceivedItems = (Received<NotificationItem> | null)[] | null
type NotificationsAnswer =
  ReceivedItems | (Received<Omit<NotificationsPage, 'items'>> & { data?: ReceivedItems })

const { api, getListBaseUrl, closeNotificationBaseUrl, closeNotificationParam } = getNotificationsConfig()

const noText = { id: '', title: '', message: '', notificationDate: '', acknowledged: false }

function toPage(answer: NotificationsAnswer): NotificationsPage {
  // A bare list or null becomes `data`, which leaves the other fields undefined for the defaults
  // below.
  const { data, pageIndex, pageSize, total, unreadNotificationCount } =
    answer && !Array.isArray(answer) ? answer : { data: answer }
  const items = fillAll(data, noText)
  // Without paging fields the answer counts as one complete page: 12 items give a page size and a
  // total of 12.
  const { length } = items
  return {
    items,
    pageIndex: pageIndex ?? 0,
    pageSize: pageSize ?? length,
    total: total ?? length,
    unreadNotificationCount:
      unreadNotificationCount ?? items.filter(({ acknowledged }) => !acknowledged).length,
  }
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
      // All arguments share one cache entry. That lets pages accumulate, and lets
      // `updateQueryData` below find the list with `{}`.
      serializeQueryArgs: ({ endpointName }) => endpointName,
      merge: mergePages,
      // With a shared entry, a request for another page would otherwise be answered from the
      // cache. Arguments are compared by identity.
      forceRefetch: ({ currentArg, previousArg }) => currentArg !== previousArg,
      providesTags: ['notifications'],
    }),

    closeNotification: build.mutation<unknown, { notificationId: string }>({
      query: ({ notificationId }) => ({
        url: closeNotificationBaseUrl(notificationId),
        method: 'POST',
        data: closeNotificationParam(notificationId),
        // The user is already reading the notification. After a failure it just counts as unread again.
        opts: { useErrorBoundary: 'reportOnly' },
      }),
      async onQueryStarted({ notificationId }, { dispatch, queryFulfilled }) {
        // Becomes true only if `mark(true)` really changed the item, so a failure does not turn a
        // notification unread that was read before.
        let wasUnread = false
        const mark = (acknowledged: boolean) =>
          dispatch(
            notificationsApi.util.updateQueryData('getNotifications', {}, page => {
              const item = page.items.find(({ id }) => id === notificationId)
              // Leaving early keeps the count right: an item that is already in the wanted state
              // must not be counted twice.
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
