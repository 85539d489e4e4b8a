/*
 * Draws one product of a menu as a big tile with its price and illustration, linking to its
 * details. The link stays on the side, read-only or for ordering, that `useMenuSide` gives.
 */
import { generatePath } from 'react-router'
import { DishTile } from '@/components/molecules/DishTile/DishTile'
import { TileVariant } from '@/components/molecules/Tile/types'
import { pagePaths } from '../../config'
import { getProductIllustration } from '../../helpers/getProductIllustration'
import { useMenuSide } from '../../hooks/useMenuSide'
import { usePrice } from '../../hooks/usePrice'
import type { FacilityMenu, MenuItem } from '../../types/menuSelector.types'

interface ProductTileProps {
  product: MenuItem
  menu: FacilityMenu
  date: string
}

export function ProductTile({ product, menu, date }: ProductTileProps) {
  const { menuItemId, name, description, genericCategory, priceWithTax } = product
  const price = usePrice(priceWithTax)
  const isMenuSide = useMenuSide()
  const path = isMenuSide ? pagePaths.MenuProductDetails : pagePaths.ProductDetails
  // The ids in the link come from the menu itself. The path's `:id` is the product's `menuItemId`,
  // by which the details page looks it up again.
  const { facilityId, id: menuId } = menu
  return (
    <DishTile
      variant={TileVariant.BIG}
      name={name}
      description={description}
      price={price}
      image={getProductIllustration(genericCategory)}
      to={generatePath(path, { facilityId, menuId, date, id: menuItemId })}
    />
  )
}
