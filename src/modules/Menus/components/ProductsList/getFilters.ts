import { createDayFilter } from '@/components/templates/ListPage/dayFilter'
import { ALL_CATEGORIES, CATEGORY_FILTER, MOMENT_FILTER } from '@/components/templates/ListPage/filterRules'
import { isInCategory } from '@/components/templates/ListPage/mealFilters'
import {
  FilterDisplayType,
  FilterPosition,
  type FilterDefinition,
} from '@/components/templates/ListPage/types'
import type { Label } from '@/helpers/hooks/useLabel'
import type { ProductListItem } from '../../helpers/menu'

interface Offer {
  label: Label
  /** What is served at the chosen moment. */
  items: ProductListItem[]
  moments: string[]
  categories: string[]
}

const getIds = (items: ProductListItem[]) => items.map(({ id }) => id)

/** The day and, where there is a choice, the moment and the category. */
export function getFilters({ label, items, moments, categories }: Offer) {
  const toOption = (value: string) => ({ value, label: label(value, { textTransform: 'capitalize' }) })
  const filters: FilterDefinition[] = [createDayFilter(label, () => getIds(items))]
  if (moments.length > 1)
    filters.push({
      id: MOMENT_FILTER,
      name: label('Ref: filter label: moment', { textTransform: 'capitalize' }),
      displayType: FilterDisplayType.EXPANDED,
      position: FilterPosition.MODAL_ON_MOBILE,
      options: moments.map((moment, index) => ({ ...toOption(moment), default: index === 0 })),
      apply: () => getIds(items),
    })
  if (categories.length !== 1)
    filters.push({
      id: CATEGORY_FILTER,
      name: label('Ref: filter label: category', { textTransform: 'capitalize' }),
      displayType: FilterDisplayType.CONDENSED,
      position: FilterPosition.MODAL_ON_MOBILE,
      options: [{ value: ALL_CATEGORIES, label: label('All'), default: true }, ...categories.map(toOption)],
      apply: ([chosen = ALL_CATEGORIES]) =>
        getIds(items.filter(({ category }) => isInCategory(category, chosen))),
    })
  return filters
}
