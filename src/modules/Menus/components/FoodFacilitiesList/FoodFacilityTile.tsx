/*
 * Shows a facility as a tile with two ways to go on: a button for its details and an arrow that
 * links to its products. The link is made by putting the facility's id into the `ProductsList`
 * path. The tile keeps no state and leaves opening the details to its parent.
 */
import { generatePath } from 'react-router'
import { InformationFillIcon } from '@/assets/icons/legacy/InformationFillIcon'
import { ArrowRight24Icon } from '@/assets/icons/line/ArrowRight24Icon'
import { DefaultFoodImage } from '@/assets/pictures/DefaultFoodImage'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ItemPicture } from '@/components/molecules/ItemPicture/ItemPicture'
import { Tile } from '@/components/molecules/Tile/Tile'
import { Size } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'
import type { FacilityDataItem } from '@/modules/Facilities/frontDoor'
import { pagePaths } from '../../config'
import styles from './FoodFacilityTile.module.css'

interface FoodFacilityTileProps {
  facility: FacilityDataItem
  label: Label
  /**
   * The list owns the modal, so one modal serves all the tiles.
   */
  onDetails: () => void
}

export function FoodFacilityTile({ facility, label, onDetails }: FoodFacilityTileProps) {
  // `images` has to be an array, as its first entry is read without a check. An empty array gives
  // an undefined image id, and `ItemPicture` also receives a default drawing.
  const { id, title, images } = facility
  return (
    <Tile
      title={title}
      image={<ItemPicture imageId={images[0]} title={title} standIn={<DefaultFoodImage aria-hidden />} />}
      belowDescription={
        <div className={styles.details}>
          <Button
            look={ButtonLook.TERTIARY}
            size={Size.SMALL}
            affix={InformationFillIcon}
            onClick={onDetails}
          >
            {label('Ref: View details')}
          </Button>
        </div>
      }
      actions={[
        {
          name: label('Ref: Navigation arrow - Continue'),
          icon: <ArrowRight24Icon aria-hidden />,
          to: generatePath(pagePaths.ProductsList, { facilityId: id }),
        },
      ]}
    />
  )
}
