import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { getPrice } from '../helpers/order.helper'

/** Formats a price in the site's currency and the user's language. */
export function usePrice(value: number | undefined) {
  const { currentLanguageCode } = useLanguage()
  return getPrice(value, currentLanguageCode, useSite()?.currency?.isoCode)
}
