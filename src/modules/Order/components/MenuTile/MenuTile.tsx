import { useNavigate } from 'react-router'
import { DefaultFoodImage } from '@/assets/pictures/DefaultFoodImage'
import { ImageWithFallback } from '@/components/atoms/ImageWithFallback/ImageWithFallback'
import { Tile } from '@/components/molecules/Tile/Tile'
import { getFacilityMenuPath } from '../../helpers/order.helper'
import { useMenuSide } from '../../hooks/useMenuSide'
import type { MenuSelectorItem } from '../../types/menuSelector.types'

interface MenuTileProps {
  item: MenuSelectorItem
  selectedDate: string
}

export function MenuTile({ item, selectedDate }: MenuTileProps) {
  const { id, facilityTitle, menu, menuImageSource } = item
  const navigate = useNavigate()
  const isMenuSide = useMenuSide()
  return (
    <Tile
      title={facilityTitle}
      description={menu.name}
      image={
        <ImageWithFallback
          imgInfo={menuImageSource ? { src: menuImageSource, alt: facilityTitle } : undefined}
          imgElement={<DefaultFoodImage aria-hidden />}
        />
      }
      data-testid={`MenuTile-${id}`}
      onClick={() => navigate(getFacilityMenuPath(menu.id, menu.facilityId, selectedDate, isMenuSide))}
    />
  )
}
