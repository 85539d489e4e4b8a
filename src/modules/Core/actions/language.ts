/*
 * Dispatches a language change with what is needed to persist it, and with whether the user chose
 * the language themselves.
 */
import type { AppThunk } from '@/store/types'
import { moduleId } from '../config'
import { persistShared } from '../state/persistDescriptors'

export const applyLanguage =
  ({ code, isUserSelected }: { code: string; isUserSelected: boolean }): AppThunk =>
  dispatch =>
    void dispatch({ type: 'APPLY_LANGUAGE', code, isUserSelected, moduleId, persistLocally: persistShared })
