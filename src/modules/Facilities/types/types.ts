/*
 * Defines the types of facilities as numbers, and the table that finds them by name.
 */
import { toTable } from '@/helpers/toTable'

/**
 * `Undefined` is 0 and thus falsy, so compare types instead of testing their truth.
 */
export const FacilityType = {
  Undefined: 0,
  FoodRetail: 1,
  FoodNonRetail: 2,
  NonFoodNonRetail: 3,
  NonFoodRetail: 4,
  ConferenceCatering: 5,
} as const
/**
 * Shares its name with the object, so one import serves as value and as type.
 */
export type FacilityType = (typeof FacilityType)[keyof typeof FacilityType]

/** The types by the names that the server sends. */
export const FACILITY_TYPE: Partial<Record<string, FacilityType>> = toTable({
  'Food - Non-retail': FacilityType.FoodNonRetail,
  'Food - Retail': FacilityType.FoodRetail,
  'Non-food - Non-retail': FacilityType.NonFoodNonRetail,
  'Non-food - Retail': FacilityType.NonFoodRetail,
  'Conference Catering': FacilityType.ConferenceCatering,
})
