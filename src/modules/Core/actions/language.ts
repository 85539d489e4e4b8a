import type { AppThunk } from '@/store/types'
import { moduleId } from '../config'
import { persistShared } from '../state/persistDescriptors'

export const applyLanguage =
  ({ code, isUserSelected }: { code: string; isUserSelected: boolean }): AppThunk =>
  dispatch => {
    document.documentElement.lang = code.slice(0, 2)
    dispatch({ type: 'APPLY_LANGUAGE', code, isUserSelected, moduleId, persistLocally: persistShared })
  }
