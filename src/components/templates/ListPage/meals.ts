import type { ListSection } from '@/components/molecules/TilesList/types'
import { ALL_CATEGORIES, CATEGORY_FILTER, getSelectedValues, MOMENT_FILTER } from './filterRules'
import type { FilteringState } from './types'

/** Something to eat or to drink, with its place in the menu. */
interface Meal {
  category: string
  subCategory?: string
}

const getNames = (items: Meal[], group: keyof Meal) => [...new Set(items.map(item => item[group] ?? ''))]

/** The chosen option of a filter; one that is not offered counts as no choice, and so as the first. */
const getOffered = (choice: FilteringState, id: string, offered: string[]) =>
  getSelectedValues({ id }, choice).find(value => offered.includes(value)) ?? offered[0] ?? ''

/** The part of a menu that a choice shows: what is served at one moment, in all its categories or in one. */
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

/** What has no sub-category stands first, without a title of its own. */
function buildSubSections<Item extends Meal>(items: Item[]): ListSection<Item>[] {
  const names = getNames(items, 'subCategory').filter(Boolean)
  return names.length > 0 ? ['', ...names].map(name => toSection('subCategory', name)) : []
}

/** A section for each category, in the order in which the menu names them. */
export const buildSections = <Item extends Meal>(items: Item[]) =>
  getNames(items, 'category').map(name => {
    const section = toSection<Item>('category', name)
    return { ...section, sections: buildSubSections(section.filter(items)) }
  })
