/*
 * Builds the category filter of the content list. The options come from one table, and applying
 * the filter returns the ids of the matching items, not the items.
 */
import { type FilterDefinition, FilterDisplayType } from '@/components/atoms/Filters/types'
import type { Label } from '@/helpers/hooks/useLabel'
import type { FeedItem } from '../../types/content'

/**
 * The values are lower case because getCategory lowers the type before it compares. They also form
 * the label keys.
 */
const CONTENT_CATEGORIES = {
  ALL: 'all',
  PROMOTIONAL: 'promotional',
  FEATURED: 'featured',
  OTHER: 'other',
} as const

const NAMED: string[] = [CONTENT_CATEGORIES.PROMOTIONAL, CONTENT_CATEGORIES.FEATURED]

/** Every type except promotional and featured belongs to "other". */
function getCategory({ type }: FeedItem) {
  // 'Promotional' becomes 'promotional' and is kept, while 'Normal' and 'Inmoment-Survey' end up
  // as 'other'.
  const category = type.toLowerCase()
  return NAMED.includes(category) ? category : CONTENT_CATEGORIES.OTHER
}

export const getFilters = ({ items, label }: { items: FeedItem[]; label: Label }): FilterDefinition[] => [
  {
    id: 'filter_content_type',
    displayType: FilterDisplayType.EXPANDED,
    options: Object.values(CONTENT_CATEGORIES).map(value => ({
      value,
      label: label(`Ref: category - ${value}`),
      default: value === CONTENT_CATEGORIES.ALL,
    })),
    // Only the first chosen value counts. An empty choice falls back to 'all', which returns every
    // id.
    apply: ([category = CONTENT_CATEGORIES.ALL]) =>
      items
        .filter(item => category === CONTENT_CATEGORIES.ALL || category === getCategory(item))
        .map(({ id }) => id),
  },
]
