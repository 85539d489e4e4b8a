import { gatewayPath } from '@/api/gatewayPath'
import { api, tolvApi } from '@/api/tables'
import { API_BASE_URL, TOLV_API_HOST } from '@/config/settings'
import { getAppSpecificData } from '@/helpers/misc/brand'

/** Where the build brand's Core services stand. */
export const coreConfig = () =>
  getAppSpecificData({
    default: {
      api: tolvApi,
      baseUrl: TOLV_API_HOST,
      contextUrl: '/v1/user/context',
      themeUrl: '/v1/user/theme',
      availableServicesUrl: '/v1/sites/:siteId/available-services',
      availableServicesArgConfig: { siteId: { toRoute: true } },
      imagesUrl: '/v1/images',
    },
    lumora: {
      api,
      baseUrl: API_BASE_URL,
      contextUrl: '/v2/user/context',
      themeUrl: '/v2/user/theme',
      availableServicesUrl: '/v2/site/availableservices',
      availableServicesArgConfig: { siteId: { toQueryString: true } },
      imagesUrl: '/v2/image',
    },
  })

export const getLegalDocsConfig = () =>
  getAppSpecificData({ default: { api: tolvApi, apiVersion: 'v1' }, lumora: { api, apiVersion: 'v3' } })

interface NotificationsConfig {
  api: typeof api
  getListBaseUrl: string
  closeNotificationBaseUrl: (id: string) => string
  closeNotificationParam: (id: string) => { id: string } | undefined
}

export const getNotificationsConfig = () =>
  getAppSpecificData<NotificationsConfig>({
    default: {
      api: tolvApi,
      getListBaseUrl: '/v1/notifications',
      closeNotificationBaseUrl: id => gatewayPath`/v1/notifications/${id}/close`,
      closeNotificationParam: () => undefined,
    },
    lumora: {
      api,
      getListBaseUrl: '/v2/notification/inapplist',
      closeNotificationBaseUrl: () => '/v2/notification/close',
      closeNotificationParam: id => ({ id }),
    },
  })

export const getPushNotificationsConfig = () =>
  getAppSpecificData({
    default: {
      api: tolvApi,
      registerUrl: '/v1/push-notifications/registration',
      unregisterUrl: '/v1/push-notifications/registration',
    },
    lumora: {
      api,
      registerUrl: '/v2/pushnotifications/register',
      unregisterUrl: '/v2/pushnotifications/unregister',
    },
  })
