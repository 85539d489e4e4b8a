import { useState } from 'react'
import { useAppDispatch } from '@/store/hooks'
import { applyLanguage } from '../actions/language'
import { useUpdateUserContextMutation } from '../api/account/userContextApi'
import { useLanguage } from './useLanguage'

/** The chosen language is applied on this device even if it can't be saved in the account. */
export function useLanguageChoice() {
  const dispatch = useAppDispatch()
  const { currentLanguageCode } = useLanguage()
  const [code, setCode] = useState(currentLanguageCode)
  const [updateUserContext, { isLoading: isApplying }] = useUpdateUserContextMutation()

  async function apply() {
    await updateUserContext({ preferredLanguageCode: code })
    dispatch(applyLanguage({ code, isUserSelected: true }))
  }
  return { code, setCode, apply, isApplying }
}
