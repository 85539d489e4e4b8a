import {
  ALL_CATEGORIES,
  CATEGORY_FILTER,
  getSelectedValues,
  MOMENT_FILTER,
} from '@/components/atoms/Filters/filterRules'
import type { FilteringState } from '@/components/atoms/Filters/types'
import type { ListSection } from '@/components/molecules/TilesList/types'

/** A dish or drink, with its place in the menu. */
interface Meal {
  category: string
  subCategory?: string
}

const getNames = (items: Meal[], group: keyof Meal) => [...new Set(items.map(item => item[group] ?? ''))]

/** The selected option of a filter, or the first one if the selected option is not available. */
const getOffered = (choice: FilteringState, id: string, offered: string[]) =>
  getSelectedValues({ id }, choice).find(value => offered.includes(value)) ?? offered[0] ?? ''

/**
 * Applies the filters for meal moment and category. Returns the items to show, the categories that are available at
 * that moment, and the selection that was applied.
 */
export function chooseMeals<Item extends Meal>(
  choice: FilteringState,
  moments: string[],
  serve: (moment: string) => Item[],
) {
  const moment = getOffered(choice, MOMENT_FILTER, moments)
  const served = serve(moment)
  const categories = getNames(served, 'category')
  const chosen = getOffered(choice, CATEGORY_FILTER, [ALL_CATEGORIES, ...categories])
  const isChosen = ({ category }: Meal) =>
    chosen === ALL_CATEGORIES || category.toLowerCase() === chosen.toLowerCase()
  const filtering: FilteringState = {
    [MOMENT_FILTER]: moments.length > 0 ? { [moment]: true } : {},
    [CATEGORY_FILTER]: { [chosen]: true },
  }
  return { categories, items: served.filter(isChosen), filtering }
}

const toSection = <Item extends Meal>(group: keyof Meal, title: string): ListSection<Item> => ({
  title,
  filter: items => items.filter(item => (item[group] ?? '') === title),
})

/** Items without a sub-category come first, without a title. */
function buildSubSections<Item extends Meal>(items: Item[]): ListSection<Item>[] {
  const names = getNames(items, 'subCategory').filter(Boolean)
  return names.length > 0 ? ['', ...names].map(name => toSection('subCategory', name)) : []
}

/** A section for each category, in the order of the menu. */
export const buildSections = <Item extends Meal>(items: Item[]) =>
  getNames(items, 'category').map(name => {
    const section = toSection<Item>('category', name)
    return { ...section, sections: buildSubSections(section.filter(items)) }
  })
