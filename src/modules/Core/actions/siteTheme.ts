import { createApiAction } from '@/api/legacyActions/requestActions'
import { START_UP_PATIENCE } from '@/config/constants'
import { inTime } from '@/helpers/misc/wait'
import type { AppDispatch, AppThunk } from '@/store/types'
import { coreConfig } from '../api/coreConfig'
import { mockResponse } from '../mocks/mockResponse'
import { persistCoreForEveryone } from '../state/persistDescriptors'
import { applyTheme, removeTheme } from '../theme/theme'
import type { Theme } from '../types/coreState'

const { baseUrl, themeUrl } = coreConfig()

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

/** The user's colours; when they don't come those that the device holds, or none, as nobody is kept out by colours. */
export const fetchTheme =
  (hasTheme: boolean): AppThunk<Promise<Theme['settings'] | undefined>> =>
  async (dispatch, getState) => {
    if (hasTheme) await inTime(dispatch(getTheme({}, { useErrorBoundary: 'reportOnly' })), START_UP_PATIENCE)
    return getState().Core.context.theme?.settings
  }

/** The old colours stay until the new ones are here. */
export function dressInTheme(settings: Theme['settings'] | undefined) {
  removeTheme()
  applyTheme(settings)
}
