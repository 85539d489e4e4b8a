/*
 * Shows the products of one menu in sections, with a search by name and filters for the moment and
 * the category. `useProductChoice` holds the choice and derives the products, the filter options
 * and the filtering state from it; the filters here only report changes back to it. Opening a menu
 * also counts as a visit to it.
 */
import { useEffect, useRef } from 'react'
import { ManWithFoodIllustration } from '@/assets/illustrations/ManWithFoodIllustration'
import { Filter } from '@/components/atoms/Filters/Filter'
import { getSelectedValues } from '@/components/atoms/Filters/filterRules'
import { MenuHeader } from '@/components/molecules/MenuHeader/MenuHeader'
import { TileVariant } from '@/components/molecules/Tile/types'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { buildSections } from '@/components/templates/ListPage/meals'
import { useSite } from '@/modules/Core/hooks/useSite'
import { FacilityDetailsButton, type FacilityDataItem } from '@/modules/Facilities/frontDoor'
import { useMenusVisits } from '../../hooks/useMenusVisits/useMenusVisits'
import { useOrderTranslation } from '../../hooks/useOrderTranslation'
import type { FacilityMenu } from '../../types/menuSelector.types'
import { getCategoryFilter, getMomentFilter } from './getFilters'
import { ProductTile } from './ProductTile'
import { useProductChoice } from './useProductChoice'

/**
 * Defined outside the component, so that every render passes the same object.
 */
const config = { disableInfiniteScroll: true, collapsibleSections: false }

/** Counts one visit for each menu that is opened, even if the effect runs again. */
function useMenuVisit(menuId: string) {
  const { increaseMenuVisits } = useMenusVisits(useSite()?.id ?? '')
  // A ref, since it has to outlast reruns of the effect without causing a render.
  const countedMenu = useRef('')
  useEffect(() => {
    if (countedMenu.current === menuId) return
    // Set before the count is increased: if that leads to a new `increaseMenuVisits`, the effect
    // runs again and finds the menu already counted.
    countedMenu.current = menuId
    increaseMenuVisits(menuId)
  }, [menuId, increaseMenuVisits])
}

interface MenuProductsProps {
  menu: FacilityMenu
  date: string
  /** Undefined until it has loaded. */
  facility: FacilityDataItem | undefined
}

export function MenuProducts({ menu, date, facility }: MenuProductsProps) {
  const label = useOrderTranslation('ProductsList')
  // Reads the stored choice only on mount, so another menu needs a new instance of this component;
  // `ProductsList` ensures that with a key.
  const choice = useProductChoice(menu, date)
  useMenuVisit(menu.id)

  const { items, moments, categories, filtering } = choice
  // Used twice: to draw the filter and to read the chosen moment from a change.
  const momentFilter = getMomentFilter(label, choice)
  // A filter appears only if it offers a real choice: with a single moment the list gets no
  // filters, and with a single category the one beside the search is left out.
  return (
    <ListPage
      title={label('Ref: Page title')}
      listTopContent={
        <MenuHeader facilityTitle={facility?.title} day={date} label={label}>
          {facility && <FacilityDetailsButton facility={facility} label={label} />}
        </MenuHeader>
      }
      items={items}
      itemRenderer={product => <ProductTile product={product} menu={menu} date={date} />}
      tileVariant={TileVariant.BIG}
      twoTilesColumns
      sections={buildSections(items)}
      config={config}
      search={{
        searchableKeys: ['name'],
        placeholder: label('Ref: Search products list'),
        collapsible: true,
        right: categories.length > 1 && (
          <Filter
            key="categories"
            filter={getCategoryFilter(label, choice)}
            filtering={filtering}
            label={label}
            handleChange={(_id, category) => choice.chooseCategory(category)}
          />
        ),
      }}
      filter={{
        filters: moments.length > 1 ? [momentFilter] : [],
        filtering,
        handleFilteringChange: changed => {
          // Only the moment is taken from the change; `chooseMoment` itself sets the category that
          // goes with it.
          const [moment = ''] = getSelectedValues(momentFilter, changed)
          choice.chooseMoment(moment)
        },
      }}
      hideFilterTitle
      illustration={<ManWithFoodIllustration />}
    />
  )
}
