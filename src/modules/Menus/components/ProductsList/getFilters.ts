/*
 * Builds the day, moment and category filters from the names in a menu. Options keep the raw name
 * as value beside a translated label; the first moment and all categories are the defaults.
 */
import { getDateFilter } from '@/components/atoms/Filters/dayFilter'
import { ALL_CATEGORIES, CATEGORY_FILTER, MOMENT_FILTER } from '@/components/atoms/Filters/filterRules'
import { FilterDisplayType, FilterPosition, type FilterDefinition } from '@/components/atoms/Filters/types'
import type { Label } from '@/helpers/hooks/useLabel'

const capitalized = { textTransform: 'capitalize' } as const

export function getFilters(
  today: string,
  label: Label,
  moments: string[],
  categories: string[],
): FilterDefinition[] {
  // A nameless moment keeps the value '', by which mapToListModel can find it, under the label
  // "anytime".
  const toOption = (value: string, name = value) => ({ value, label: label(name, capitalized) })
  // A lone moment is hidden but remains the default. A lone category gets no options, whereas ['',
  // 'Grill'] counts as two and gives All and Grill.
  return [
    getDateFilter(today, label),
    {
      id: MOMENT_FILTER,
      name: label('Ref: filter label: moment', capitalized),
      displayType: FilterDisplayType.EXPANDED,
      position: moments.length < 2 ? FilterPosition.INVISIBLE : FilterPosition.MODAL_ON_MOBILE,
      // Products without a moment are available at any time.
      options: moments.map((moment, index) => ({
        ...toOption(moment, moment || 'anytime'),
        default: index === 0,
      })),
    },
    {
      id: CATEGORY_FILTER,
      name: label('Ref: filter label: category', capitalized),
      displayType: FilterDisplayType.CONDENSED,
      position: FilterPosition.MODAL_ON_MOBILE,
      options:
        categories.length === 1
          ? []
          : [
              { value: ALL_CATEGORIES, label: label('All'), default: true },
              ...categories.filter(Boolean).map(category => toOption(category)),
            ],
    },
  ]
}
