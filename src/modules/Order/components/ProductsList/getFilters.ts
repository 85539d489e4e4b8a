/*
 * Turns the moments and categories of a product choice into the definitions of two filters: a
 * dropdown for the moment and an expanded row for the category. The ids are the keys under which
 * `useProductChoice` keeps the chosen values.
 */
import { ButtonLook } from '@/components/atoms/Button/buttonTables'
import { ALL_CATEGORIES, CATEGORY_FILTER, MOMENT_FILTER } from '@/components/atoms/Filters/filterRules'
import { FilterDisplayType, type FilterDefinition } from '@/components/atoms/Filters/types'
import type { Label } from '@/helpers/hooks/useLabel'
import styles from './MenuProducts.module.css'
import type { ProductChoice } from './useProductChoice'

const capitalized = { textTransform: 'capitalize' } as const

export const getMomentFilter = (label: Label, { moments }: ProductChoice): FilterDefinition => ({
  id: MOMENT_FILTER,
  name: label('Ref: filter label: moment', capitalized),
  withTitle: false,
  displayType: FilterDisplayType.DROPDOWN,
  look: ButtonLook.TERTIARY,
  wrapperClassName: styles.moment,
  options: moments.map(({ value, name }) => ({ value, label: label(name, capitalized) })),
})

/**
 * Empty categories get no option, while "all" always comes first: `['', 'Soup']` gives "all" and
 * "Soup". A category's value also serves as the key of its label.
 */
export const getCategoryFilter = (label: Label, { categories }: ProductChoice): FilterDefinition => ({
  id: CATEGORY_FILTER,
  name: label('Ref: filter label: category', capitalized),
  withTitle: false,
  displayType: FilterDisplayType.EXPANDED,
  options: [
    { value: ALL_CATEGORIES, label: label('Ref: all', capitalized) },
    ...categories.filter(Boolean).map(value => ({ value, label: label(value, capitalized) })),
  ],
})
