/*
 * Registers and unregisters an installation for push notifications and keeps a local record of the
 * outcome. Each request updates the record when it settles: registering writes it on success and
 * on failure, unregistering removes it. The two functions at the end dispatch to the app's store
 * directly, so they also work outside React components.
 */
import type { ApiError } from '@/api/types'
import { store } from '@/store/store'
import { mockResponse } from '../../mocks/mockResponse'
import { getPushNotificationsConfig } from '../coreConfig'
import {
  deletePushNotificationRegistrationData,
  type PushRegistrationRequest,
  savePushNotificationRegistrationData,
} from './registrationRecord'

/**
 * Picked from the registration request, so both requests name the installation by the same two
 * fields.
 */
type UnregistrationRequest = Pick<PushRegistrationRequest, 'installationId' | 'appId'>

const { api, registerUrl, unregisterUrl } = getPushNotificationsConfig()

/** A failure is recorded for the support staff; the user's page is not affected. */
const opts = { useErrorBoundary: 'reportOnly' } as const

export const pushNotificationsApi = api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    registerPushNotification: build.mutation<unknown, PushRegistrationRequest>({
      query: data => ({
        url: registerUrl,
        method: 'POST',
        data,
        opts,
        mockData: mockResponse.registerPushNotification,
      }),
      // The whole request goes into the record along with the result, so a failed attempt can be
      // looked up as well.
      async onQueryStarted(request, { queryFulfilled }) {
        try {
          await queryFulfilled
          savePushNotificationRegistrationData({ ...request, isSuccess: true })
        } catch (failure) {
          // When the request fails, `queryFulfilled` rejects with an object that holds the error,
          // not with the error itself.
          const { error } = failure as { error: ApiError }
          savePushNotificationRegistrationData({ ...request, isSuccess: false, error })
        }
      },
    }),

    unregisterPushNotification: build.mutation<unknown, UnregistrationRequest>({
      query: data => ({
        url: unregisterUrl,
        method: 'DELETE',
        data,
        opts,
        mockData: mockResponse.registerPushNotification,
      }),
      // The record is removed whether or not the server accepted the request. Handling the
      // rejection here also keeps it from surfacing as an unhandled one.
      onQueryStarted: (_request, { queryFulfilled }) =>
        queryFulfilled.then(deletePushNotificationRegistrationData, deletePushNotificationRegistrationData),
    }),
  }),
})

export const registerPushNotification = (request: PushRegistrationRequest) =>
  store.dispatch(pushNotificationsApi.endpoints.registerPushNotification.initiate(request))

export const unregisterPushNotification = (request: UnregistrationRequest) =>
  store.dispatch(pushNotificationsApi.endpoints.unregisterPushNotification.initiate(request))
