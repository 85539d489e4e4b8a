/*
 * Shows one dish of a menu as a tile that links to its details for the same facility and day.
 */
import { DefaultFoodImage } from '@/assets/pictures/DefaultFoodImage'
import { DishTile } from '@/components/molecules/DishTile/DishTile'
import { formatPrice } from '@/helpers/formatPrice'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useSite } from '@/modules/Core/hooks/useSite'
import type { MenuProduct } from '../../api/api.types'
import { getProductPath } from '../../helpers/getProductPath'

interface ProductTileProps {
  product: MenuProduct
  facilityId: string
  day: string
}

export function ProductTile({ product, facilityId, day }: ProductTileProps) {
  const { name, description, price, priceInText } = product
  const { currentLanguageCode } = useLanguage()
  // Undefined when there is no site or it has no currency. The price below falls back to the
  // received `priceInText`, such as "AUD6.00", whenever `formatPrice` gives null or undefined.
  const currency = useSite()?.currency?.isoCode
  return (
    <DishTile
      name={name}
      description={description}
      price={formatPrice(price, currency, currentLanguageCode) ?? priceInText}
      image={<DefaultFoodImage aria-hidden />}
      to={getProductPath(facilityId, product, day)}
    />
  )
}
