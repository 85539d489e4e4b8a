/*
 * Loads the services of a site into the state and sets up the module registry from them.
 * `loadServices` announces the request, empties a list that belongs to another site, and waits for
 * a limited time. A 200 answer is stored by `defineServices`, which also reports the end of the
 * fetching; after a failure `loadServices` reports it instead.
 */
import { createApiAction } from '@/api/legacyActions/requestActions'
import { START_UP_PATIENCE } from '@/config/constants'
import { inTime } from '@/helpers/misc/wait'
import { getModuleRegistry } from '@/modules/registry'
import type { AppDispatch, AppThunk } from '@/store/types'
import { coreConfig } from '../api/coreConfig'
import { mockResponse } from '../mocks/mockResponse'
import { persistLocallyUserSpecific } from '../state/persistDescriptors'
import type { AvailableService } from '../types/coreState'

const { baseUrl, availableServicesUrl, availableServicesArgConfig } = coreConfig()

/** Stores a site's services, unless the user has switched to another site meanwhile. */
const defineServices =
  (siteId: string, services: AvailableService[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // If site A was asked for and the user is at B when the answer comes, A's list is dropped and
    // B's state stays untouched.
    if (getState().Core.context.site?.id !== siteId) return
    // Awaited first, so the state doesn't announce services that the registry hasn't been set up
    // for.
    await getModuleRegistry().setupFromServices(services)
    dispatch({
      type: 'AVAILABLE_SERVICES_DEFINED',
      services,
      siteId,
      persistLocally: persistLocallyUserSpecific,
    })
    dispatch({ type: 'AVAILABLE_SERVICES_FETCHED', isMissing: false })
  }

/**
 * `toThen` hands the site's id on to the 200 handler, which needs it to tell whose services have
 * arrived.
 */
export const getAvailableServices = createApiAction({
  argConfig: { siteId: { ...availableServicesArgConfig.siteId, toThen: true } },
  preRequest: { urlConstructor: () => baseUrl + availableServicesUrl, init: { method: 'GET' } },
  mock: mockResponse.getAvailableServices,
  handlers: {
    200: (
      answer: { availableServices?: (AvailableService | null)[] | null } | null,
      dispatch: AppDispatch,
      { siteId = '' }: { siteId?: string },
    ) => {
      // A missing answer or list counts as an empty one, and null entries are left out.
      const services = (answer?.availableServices ?? []).filter(service => service !== null)
      return dispatch(defineServices(siteId, services))
    },
    other: () => console.error('Error updating available services'),
  },
})

/** Reloads the site's services. Until then the stored ones are used, unless they are another site's. */
export const loadServices =
  (siteId: string | undefined, isRetry = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (siteId) dispatch({ type: 'AVAILABLE_SERVICES_FETCHING' })
    if (!siteId || getState().Core.services.siteId !== siteId)
      dispatch({
        type: 'AVAILABLE_SERVICES_DEFINED',
        services: [],
        persistLocally: persistLocallyUserSpecific,
      })
    if (!siteId) return
    // The pages that need the services show a failure themselves.
    const asking = dispatch(getAvailableServices({ siteId }, { useErrorBoundary: 'reportOnly', isRetry }))
    // Limits only the waiting. Nothing here cancels the request, so a late answer can still store
    // its services.
    const result = await inTime(asking, START_UP_PATIENCE)
    // Read again after the wait, as the site and the list may have changed. After a failed reload,
    // two stored services give `isMissing: false` and an empty list gives true.
    const { context, services } = getState().Core
    if (!result?.ok && context.site?.id === siteId)
      dispatch({ type: 'AVAILABLE_SERVICES_FETCHED', isMissing: services.list.length === 0 })
  }
