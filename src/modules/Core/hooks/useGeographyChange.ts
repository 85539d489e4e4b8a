/*
 * Returns a function that stores a new geography and then, if asked, a language suggested for it;
 * choosing the current geography again does nothing.
 */
import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { useAppDispatch } from '@/store/hooks'
import { applyLanguage } from '../actions/language'
import { suggestLanguage } from '../helpers/login.helper'
import { setGeography } from '../state/actions'
import { useLanguage } from './useLanguage'

/** Changes the geography. With `withLanguage`, a language that the user has not chosen follows it. */
export function useGeographyChange({ withLanguage = false } = {}) {
  const dispatch = useAppDispatch()
  const { currentGeoCode } = useGeoCode()
  const { isUserSelected } = useLanguage()

  return (geoCode: string) => {
    if (geoCode === currentGeoCode) return
    dispatch(setGeography({ geoCode }))
    // The false passed here marks the language as not chosen by the user, so it can follow the
    // next geography too.
    if (withLanguage && !isUserSelected) {
      dispatch(applyLanguage({ code: suggestLanguage(geoCode), isUserSelected: false }))
    }
  }
}
