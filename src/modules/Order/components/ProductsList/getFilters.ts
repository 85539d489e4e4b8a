import { ButtonLook } from '@/components/atoms/Button/buttonTables'
import { ALL_CATEGORIES, CATEGORY_FILTER, MOMENT_FILTER } from '@/components/templates/ListPage/filterRules'
import { FilterDisplayType, type FilterDefinition } from '@/components/templates/ListPage/types'
import type { Label } from '@/helpers/hooks/useLabel'
import type { ProductListItem } from '../../helpers/productsList.helper'
import styles from './MenuProducts.module.css'
import type { ProductChoice } from './useProductChoice'

const capitalized = { textTransform: 'capitalize' } as const

/** The list gets only products that the chosen moment and category hold, so that all of them pass. */
const passAll = (items: ProductListItem[]) => () => items.map(({ id }) => id)

export const getMomentFilter = (label: Label, { moments, items }: ProductChoice): FilterDefinition => ({
  id: MOMENT_FILTER,
  name: label('Ref: filter label: moment', capitalized),
  withTitle: false,
  displayType: FilterDisplayType.DROPDOWN,
  look: ButtonLook.TERTIARY,
  wrapperClassName: styles.moment,
  options: moments.map(({ value, name }) => ({ value, label: label(name, capitalized) })),
  apply: passAll(items),
})

export const getCategoryFilter = (label: Label, { categories, items }: ProductChoice): FilterDefinition => ({
  id: CATEGORY_FILTER,
  name: label('Ref: filter label: category', capitalized),
  withTitle: false,
  displayType: FilterDisplayType.EXPANDED,
  options: [
    { value: ALL_CATEGORIES, label: label('Ref: all', capitalized) },
    ...categories.filter(Boolean).map(value => ({ value, label: label(value, capitalized) })),
  ],
  apply: passAll(items),
})
