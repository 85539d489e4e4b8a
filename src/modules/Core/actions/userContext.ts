import { createApiAction } from '@/api/requestActions'
import { tolvApi } from '@/api/tables'
import { getModuleRegistry } from '@/modules/registry'
import type { AppDispatch, AppThunk } from '@/store/types'
import { coreConfig, getNotificationsConfig } from '../api/coreConfig'
import { languages } from '../languages'
import { mockResponse } from '../mocks/mockResponse'
import { persistCoreForEveryone, persistLocallyUserSpecific } from '../state/persistDescriptors'
import { userContextReturned } from '../state/userContextReturned'
import { applyTheme, removeTheme } from '../theme/theme'
import type { AvailableService, PreferredLocation, Theme } from '../types/coreState'
import type { UserContext } from '../types/userContext'

const { baseUrl, contextUrl, themeUrl, availableServicesUrl, availableServicesArgConfig } = coreConfig()

const contextRequest = (method: 'GET' | 'POST') => ({
  urlConstructor: () => baseUrl + contextUrl,
  init: { method },
})

export const getTheme = createApiAction({
  argConfig: {},
  preRequest: { urlConstructor: () => baseUrl + themeUrl, init: { method: 'GET' } },
  mock: mockResponse.getTheme,
  handlers: {
    200: ({ id, name, settings }: Theme, dispatch: AppDispatch) =>
      dispatch({ type: 'THEME_RETURNED', id, name, settings, persistLocally: persistCoreForEveryone }),
    other: () => console.error('Error fetching theme'),
  },
})

export const getAvailableServices = createApiAction({
  argConfig: availableServicesArgConfig,
  preRequest: { urlConstructor: () => baseUrl + availableServicesUrl, init: { method: 'GET' } },
  mock: mockResponse.getAvailableServices,
  handlers: {
    200: async (
      { availableServices: services }: { availableServices: AvailableService[] },
      dispatch: AppDispatch,
    ) => {
      await getModuleRegistry().setupFromServices(services)
      dispatch({ type: 'AVAILABLE_SERVICES_DEFINED', services, persistLocally: persistLocallyUserSpecific })
    },
    other: () => console.error('Error updating available services'),
  },
})

interface UserContextChange {
  mobile?: string
  preferredLanguageCode?: string
  preferredLocationId?: string
  preferredLocation?: PreferredLocation
  allowContent?: string
  allowOffers?: string
}

export const updateUserContext = createApiAction({
  argConfig: {
    mobile: { toBody: true, toThen: true },
    preferredLanguageCode: { toBody: true, toThen: true },
    preferredLocationId: { toBody: true },
    preferredLocation: { toThen: true },
    allowContent: { toBody: true, toThen: true },
    allowOffers: { toBody: true, toThen: true },
  },
  preRequest: contextRequest('POST'),
  lockAction: { type: 'USER_CONTEXT_UPDATING' },
  mock: mockResponse.updateUserContext,
  handlers: {
    202: (_answer: unknown, dispatch: AppDispatch, change: UserContextChange) =>
      dispatch({
        type: 'USER_CONTEXT_UPDATE_ACCEPTED',
        mobile: change.mobile,
        preferredLocation: change.preferredLocation,
        preferredLanguageId: languages.find(({ code }) => code === change.preferredLanguageCode)
          ?.backLanguageId,
        persistLocally: persistLocallyUserSpecific,
      }),
    other: (dispatch: AppDispatch) => {
      dispatch({ type: 'USER_CONTEXT_UPDATE_FINISHED' })
      console.error('Error attempting to update user context')
    },
  },
})

/** Dresses the page in the user's theme; the old one stays until the new one is here. */
const switchTheme =
  (hasTheme: boolean): AppThunk<Promise<void>> =>
  async dispatch => {
    const result = hasTheme ? await dispatch(getTheme()) : undefined
    removeTheme()
    applyTheme(result?.ok ? (result.responseData as Theme).settings : undefined)
  }

const loadServices =
  (siteId: string | undefined): AppThunk<Promise<void>> =>
  async dispatch => {
    if (siteId) dispatch({ type: 'AVAILABLE_SERVICES_FETCHING' })
    dispatch({ type: 'AVAILABLE_SERVICES_DEFINED', services: [] })
    if (!siteId) return
    const { ok } = await dispatch(getAvailableServices({ siteId }))
    dispatch({ type: 'AVAILABLE_SERVICES_FETCHED', isMissing: !ok })
  }

/** Brings the language that the user chose on this device into the account. */
const syncLanguage =
  (chosenCode: string | undefined, accountLanguageId: string | undefined): AppThunk =>
  dispatch => {
    const chosen = languages.find(({ code }) => code === chosenCode)
    if (chosen && chosen.backLanguageId !== accountLanguageId) {
      dispatch(updateUserContext({ preferredLanguageCode: chosen.code }))
    }
  }

const requestUserContext = createApiAction({
  argConfig: { currentLanguageCode: { toThen: true } },
  preRequest: contextRequest('GET'),
  lockAction: { type: 'USER_CONTEXT_FETCHING' },
  mock: mockResponse.getUserContext,
  handlers: {
    200: async (
      answer: UserContext,
      dispatch: AppDispatch,
      { currentLanguageCode }: { currentLanguageCode?: string },
    ) => {
      dispatch({ type: 'USER_CONTEXT_FETCHED' })
      dispatch(userContextReturned(answer))
      await dispatch(loadServices(answer.site?.id))
      dispatch(getNotificationsConfig().api.util.invalidateTags(['notifications']))
      dispatch(tolvApi.util.invalidateTags(['app_version']))
      await dispatch(switchTheme(Boolean(answer.theme)))
      dispatch(syncLanguage(currentLanguageCode, answer.preferredLanguage?.id))
    },
    other: () => console.error('Error fetching user context'),
  },
})

/**
 * Loads who the user is, their site with its services, and their theme. A sign-in passes the interface language,
 * which goes into the account only when the user chose it.
 */
export const getUserContext =
  ({ currentLanguageCode }: { currentLanguageCode?: string } = {}): AppThunk<
    ReturnType<ReturnType<typeof requestUserContext>>
  > =>
  async (dispatch, getState) => {
    const { isUserSelected } = getState().Shared.language
    const result = await dispatch(
      requestUserContext({ currentLanguageCode: isUserSelected ? currentLanguageCode : undefined }),
    )
    if (!result.ok) dispatch({ type: 'USER_CONTEXT_FAILED' })
    return result
  }
