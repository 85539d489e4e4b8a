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

/** The user's theme. If it fails to load, the stored one is used, or none: the client must start anyway. */
export const fetchTheme =
  (hasTheme: boolean): AppThunk<Promise<Theme['settings'] | undefined>> =>
  async (dispatch, getState) => {
    if (hasTheme) await inTime(dispatch(getTheme({}, { useErrorBoundary: 'reportOnly' })), START_UP_PATIENCE)
    return getState().Core.context.theme?.settings
  }

/** To be called once the new theme has loaded, so that the old one stays until then. */
export function replaceTheme(settings: Theme['settings'] | undefined) {
  removeTheme()
  applyTheme(settings)
}
