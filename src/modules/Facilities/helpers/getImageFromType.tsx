/*
 * Picks the drawing that stands in for the photo of a facility, by its type.
 */
import { DefaultFoodNonRetailImage } from '@/assets/pictures/DefaultFoodNonRetailImage'
import { DefaultFoodRetailImage } from '@/assets/pictures/DefaultFoodRetailImage'
import { DefaultNonFoodNonRetailImage } from '@/assets/pictures/DefaultNonFoodNonRetailImage'
import { DefaultNonFoodRetailImage } from '@/assets/pictures/DefaultNonFoodRetailImage'
import { FacilityType } from '../types/types'

/**
 * Partial, because the types without an entry share one drawing: `NonFoodNonRetail`,
 * `ConferenceCatering` and `Undefined` get `DefaultNonFoodNonRetailImage`.
 */
const IMAGES: Partial<Record<FacilityType, typeof DefaultFoodRetailImage>> = {
  [FacilityType.FoodRetail]: DefaultFoodRetailImage,
  [FacilityType.FoodNonRetail]: DefaultFoodNonRetailImage,
  [FacilityType.NonFoodRetail]: DefaultNonFoodRetailImage,
}

/** The fallback for facilities without an image. */
export function getImageFromType(facilityType: FacilityType) {
  // The capital is needed, since JSX would take a lowercase name for an HTML tag.
  const Image = IMAGES[facilityType] ?? DefaultNonFoodNonRetailImage
  return <Image aria-hidden />
}
