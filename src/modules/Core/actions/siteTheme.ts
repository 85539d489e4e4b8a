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

/** Dresses the page in the user's theme; the old one stays until the new one is here. Nobody is kept out by colours. */
export const switchTheme =
  (hasTheme: boolean): AppThunk<Promise<void>> =>
  async dispatch => {
    const result = hasTheme ? await dispatch(getTheme({}, { useErrorBoundary: false })) : undefined
    removeTheme()
    applyTheme(result?.ok ? (result.responseData as Theme).settings : undefined)
  }
