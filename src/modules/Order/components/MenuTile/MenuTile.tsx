/*
 * Draws one menu as a tile with its facility's title and photo, linking to the menu's products on
 * the selected day, on the side that `useMenuSide` picks.
 */
import { DefaultFoodImage } from '@/assets/pictures/DefaultFoodImage'
import { Photo } from '@/components/molecules/ItemPicture/Photo'
import { Tile } from '@/components/molecules/Tile/Tile'
import { getFacilityMenuPath } from '../../helpers/order.helper'
import { useMenuSide } from '../../hooks/useMenuSide'
import type { MenuSelectorItem } from '../../types/menuSelector.types'

interface MenuTileProps {
  item: MenuSelectorItem
  /**
   * Becomes the `:date` part of the link, so it has to be the day for which the menu is listed.
   */
  selectedDate: string
}

export function MenuTile({ item, selectedDate }: MenuTileProps) {
  const { id, facilityTitle, menu, menuImageSource } = item
  const isMenuSide = useMenuSide()
  return (
    <Tile
      title={facilityTitle}
      description={menu.name}
      image={<Photo src={menuImageSource} title={facilityTitle} standIn={<DefaultFoodImage aria-hidden />} />}
      data-testid={`MenuTile-${id}`}
      to={getFacilityMenuPath(menu.id, menu.facilityId, selectedDate, isMenuSide)}
    />
  )
}
