import { createApiAction } from '@/api/requestActions'
import { getModuleRegistry } from '@/modules/registry'
import type { AppDispatch, AppThunk } from '@/store/types'
import { coreConfig } from '../api/coreConfig'
import { mockResponse } from '../mocks/mockResponse'
import { persistLocallyUserSpecific } from '../state/persistDescriptors'
import type { AvailableService } from '../types/coreState'

const { baseUrl, availableServicesUrl, availableServicesArgConfig } = coreConfig()

/** Takes a site's services over, unless the user has left the site meanwhile. */
const defineServices =
  (siteId: string, services: AvailableService[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().Core.context.site?.id !== siteId) return
    await getModuleRegistry().setupFromServices(services)
    dispatch({ type: 'AVAILABLE_SERVICES_DEFINED', services, persistLocally: persistLocallyUserSpecific })
  }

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
      const services = (answer?.availableServices ?? []).filter(service => service !== null)
      return dispatch(defineServices(siteId, services))
    },
    other: () => console.error('Error updating available services'),
  },
})

/** Replaces the services of the last site by those of the user's site, when there is one. */
export const loadServices =
  (siteId: string | undefined): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (siteId) dispatch({ type: 'AVAILABLE_SERVICES_FETCHING' })
    dispatch({ type: 'AVAILABLE_SERVICES_DEFINED', services: [] })
    if (!siteId) return
    // The pages that need the services say themselves that they did not come.
    const { ok } = await dispatch(getAvailableServices({ siteId }, { useErrorBoundary: 'reportOnly' }))
    if (getState().Core.context.site?.id !== siteId) return
    dispatch({ type: 'AVAILABLE_SERVICES_FETCHED', isMissing: !ok })
  }
