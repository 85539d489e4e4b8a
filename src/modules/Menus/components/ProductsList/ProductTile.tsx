import { useNavigate } from 'react-router'
import { DefaultFoodImage } from '@/assets/pictures/DefaultFoodImage'
import { Tile } from '@/components/molecules/Tile/Tile'
import { formatPrice } from '@/helpers/formatPrice'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useSite } from '@/modules/Core/hooks/useSite'
import type { MenuProduct } from '../../api/api.types'
import { getProductPath } from '../../helpers/getProductPath'
import styles from './ProductTile.module.css'

interface ProductTileProps {
  product: MenuProduct
  facilityId: string
  day: string
}

export function ProductTile({ product, facilityId, day }: ProductTileProps) {
  const { name, description, price, priceInText } = product
  const { currentLanguageCode } = useLanguage()
  const currency = useSite()?.currency?.isoCode
  const navigate = useNavigate()
  return (
    <Tile
      title={name}
      description={
        <>
          <span className={styles.description}>{description}</span>
          <strong className={styles.price}>
            {formatPrice(price, currency, currentLanguageCode) ?? priceInText}
          </strong>
        </>
      }
      image={<DefaultFoodImage aria-hidden />}
      onClick={() => navigate(getProductPath(facilityId, product, day))}
    />
  )
}
