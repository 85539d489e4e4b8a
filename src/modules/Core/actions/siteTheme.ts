import { createApiAction } from '@/api/requestActions'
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

/** The user's colours; none when they did not come, as nobody is kept out by colours. */
export const fetchTheme =
  (hasTheme: boolean): AppThunk<Promise<Theme['settings'] | undefined>> =>
  async dispatch => {
    const result = hasTheme ? await dispatch(getTheme({}, { useErrorBoundary: 'reportOnly' })) : undefined
    return result?.ok ? (result.responseData as Theme).settings : undefined
  }

/** The old colours stay until the new ones are here. */
export function dressInTheme(settings: Theme['settings'] | undefined) {
  removeTheme()
  applyTheme(settings)
}
