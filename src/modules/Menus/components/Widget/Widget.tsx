/*
 * Shows a home page preview of one facility's menu, with controls for the facility and the day.
 * The facility list comes first; together with the user's pick it gives the facility id, and
 * without an id no menu is requested. The menu is reduced to the dishes of its first moment, which
 * feed the tiles and decide between the link to the whole menu and the message for an empty
 * result.
 */
import { skipToken } from '@reduxjs/toolkit/query'
import { useState } from 'react'
import { generatePath } from 'react-router'
import { BackgroundWidgetMenusIllustration } from '@/assets/illustrations/BackgroundWidgetMenusIllustration'
import { DefaultFoodImage } from '@/assets/pictures/DefaultFoodImage'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { Dropdown } from '@/components/atoms/Dropdown/Dropdown'
import { DayButton } from '@/components/molecules/DayButton/DayButton'
import { ListWidget } from '@/components/molecules/ListWidget/ListWidget'
import { Tile } from '@/components/molecules/Tile/Tile'
import { useToday } from '@/helpers/hooks/useToday'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useGetFoodFacilitiesQuery, useGetMenusQuery } from '../../api'
import { pagePaths } from '../../config'
import { getProductPath } from '../../helpers/getProductPath'
import { mapItemsPerDaypart } from '../../helpers/menu'
import { useMenusTranslation } from '../../hooks/useMenusTranslation'
import styles from './Widget.module.css'

export function Widget() {
  const label = useMenusTranslation('Widget')
  const today = useToday()
  // Stays undefined until a day is picked, so that the widget follows useToday until then.
  const [chosenDay, setChosenDay] = useState<string>()
  const day = chosenDay ?? today
  const [chosenId, setChosenId] = useState('')

  const siteId = useSite()?.id ?? ''
  const facilitiesQuery = useGetFoodFacilitiesQuery({ siteId, useErrorBoundary: false })
  const facilities = facilitiesQuery.currentData ?? []
  // An id that is not in the list, such as the initial '', gives way to the first facility. An
  // empty list gives undefined.
  const facilityId = (facilities.find(({ id }) => id === chosenId) ?? facilities[0])?.id
  const menuQuery = useGetMenusQuery(
    facilityId ? { facilityId, date: day, useErrorBoundary: false } : skipToken,
  )
  // The map keeps the menu's order, so this is the first moment: for Lunch and Dinner, the lunch
  // dishes. Without a menu the map is empty and the default applies.
  const [items = []] = mapItemsPerDaypart(menuQuery.currentData).values()
  // Covers both requests, as the one for the menu needs an id from the list.
  const isLoading = facilitiesQuery.isFetching || menuQuery.isFetching

  return (
    <ListWidget
      id="menus-widget"
      illustration={<BackgroundWidgetMenusIllustration />}
      title={label('Ref: menus')}
      seeAllPath={
        facilityId && items.length > 0 ? generatePath(pagePaths.ProductsList, { facilityId }) : undefined
      }
      controls={
        <div className={styles.controls}>
          <Dropdown
            className={styles.facility}
            labelText={label('Ref: menus')}
            buttonLook={ButtonLook.TERTIARY_ON_PRIMARY}
            options={facilities.map(({ id, title }) => ({ value: id, label: title }))}
            value={facilityId}
            onChange={({ value }) => setChosenId(value)}
          />
          <DayButton day={day} onChange={setChosenDay} />
        </div>
      }
      // A failure looks like an empty menu, and leaves the rest of the home page alone.
      query={{ currentData: isLoading ? undefined : items, isError: false, refetch: menuQuery.refetch }}
      items={items}
      itemRenderer={product => (
        <Tile
          title={product.name}
          description={product.priceInText}
          stickers={product.category ? [{ name: product.category }] : []}
          image={<DefaultFoodImage aria-hidden />}
          to={facilityId && getProductPath(facilityId, product, day)}
        />
      )}
      noResults={{ title: label('No info yet, come back later') }}
    />
  )
}
