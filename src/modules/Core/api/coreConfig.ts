/*
 * Gathers what differs between the brands in the Core requests: the API table, the URLs and the
 * way arguments are passed. Each function picks the `lumora` entry or the default one, and callers
 * use the result without knowing the brand. Table and URLs belong together, so they have to be
 * taken from the same call.
 */
import { gatewayPath } from '@/api/gatewayPath'
import { api, tolvApi } from '@/api/tables'
import { getAppSpecificData } from '@/helpers/misc/brand'
import { corePaths } from './corePaths'

/**
 * Modules such as `userContextApi` call this once while loading and keep the result, so a brand
 * chosen later wouldn't reach them. `availableServicesArgConfig` must match `availableServicesUrl`
 * in `corePaths`: `toRoute` needs the `:siteId` placeholder, `toQueryString` a path without it.
 */
export const coreConfig = () => ({
  ...corePaths(),
  ...getAppSpecificData({
    default: {
      api: tolvApi,
      availableServicesArgConfig: { siteId: { toRoute: true } },
      imagesUrl: '/v1/images',
    },
    lumora: {
      api,
      availableServicesArgConfig: { siteId: { toQueryString: true } },
      imagesUrl: '/v2/image',
    },
  }),
})

/**
 * The version comes without slashes, and callers build the path around it, as in
 * `/v3/legaldocuments`.
 */
export function getLegalDocsConfig() {
  const { api, legalDocumentsVersion: apiVersion } = coreConfig()
  return { api, apiVersion }
}

interface NotificationsConfig {
  api: typeof api
  getListBaseUrl: string
  closeNotificationBaseUrl: (id: string) => string
  /**
   * The id travels in one place only. For '7', the default brand puts it into the path and returns
   * undefined here, while `lumora` has a fixed path and returns `{ id: '7' }`.
   */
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

/**
 * The default brand uses one URL for both directions, so callers must tell registering from
 * unregistering by something other than the URL.
 */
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
