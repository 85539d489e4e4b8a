import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { getPrice } from '../helpers/order.helper'

/** A price as the user writes it, in the site's currency. */
export function usePrice(value: number | undefined) {
  const { currentLanguageCode } = useLanguage()
  return getPrice(value, currentLanguageCode, useSite()?.currency?.isoCode)
}
