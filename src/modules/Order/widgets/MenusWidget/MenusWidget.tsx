/*
 * Shows the menus of one day as a list widget, with a button to change the day and a link to the
 * whole list. The day comes from the stored choice and today's date, selects the menus to fetch
 * and is handed to each tile. The user's visits decide the order of the tiles.
 */
import { useState } from 'react'
import { RestaurantIcon } from '@/assets/icons/legacy/RestaurantIcon'
import { BackgroundWidgetMenusIllustration } from '@/assets/illustrations/BackgroundWidgetMenusIllustration'
import { getDayLimits } from '@/components/atoms/Filters/dayFilter'
import { DayButton } from '@/components/molecules/DayButton/DayButton'
import { ListWidget } from '@/components/molecules/ListWidget/ListWidget'
import { formatDate } from '@/helpers/dateTime'
import { useToday } from '@/helpers/hooks/useToday'
import { hasNavigationEnabled } from '@/helpers/serviceNavigation'
import { SERVICE } from '@/modules/config/services'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useAppSelector } from '@/store/hooks'
import { MenuTile } from '../../components/MenuTile/MenuTile'
import { getComingDay, getStoredDay, storeDay } from '../../helpers/menuSelector.helper'
import { getRootPath, isOnMenuSide } from '../../helpers/order.helper'
import { useFacilityMenuList } from '../../hooks/useFacilityMenuList'
import { useMenusVisits } from '../../hooks/useMenusVisits/useMenusVisits'
import { useOrderTranslation } from '../../hooks/useOrderTranslation'
import { sortFacilitiesByMenuTypeAndVisits } from './MenusWidget.helper'

export function MenusWidget() {
  const label = useOrderTranslation('MenusWidget')
  const { currentLanguageCode } = useLanguage()
  const today = useToday()
  // The function is passed, not called, so the stored day is read only for the first render.
  const [chosenDay, setChosenDay] = useState(getStoredDay)
  // Derived at each render rather than kept in the state, so that a change of today is taken into
  // account without an effect.
  const day = getComingDay(chosenDay, today)
  const query = useFacilityMenuList(day, { useErrorBoundary: 'reportOnly' })
  const { menusVisits } = useMenusVisits(useSite()?.id ?? '')
  // Unlike useMenuSide, which passes a fixed true, this passes true only while navigation to
  // FOOD_ORDER is not enabled.
  const isMenuSide = useAppSelector(({ Core: { services } }) =>
    isOnMenuSide(services.list, !hasNavigationEnabled(services.list, SERVICE.FOOD_ORDER)),
  )
  const chooseDay = (chosen: string) => {
    // Both calls are needed: the state redraws the widget at once, and the stored day is what the
    // next mount starts from.
    setChosenDay(chosen)
    storeDay(chosen)
  }

  // Until both queries have answered, the list gets no items. The query goes along with them, so
  // that loading can be told from a day without menus.
  return (
    <ListWidget
      id="facility-menus-widget"
      illustration={<BackgroundWidgetMenusIllustration />}
      title={label('Menu')}
      seeAllPath={getRootPath(isMenuSide)}
      controls={
        <DayButton
          day={day}
          title={label('Ref: Modal title')}
          getLimits={() => getDayLimits(today)}
          data-testid="menus-widget-calendar-button"
          onChange={chooseDay}
        >
          {day === today ? label('today') : formatDate(day, currentLanguageCode)}
        </DayButton>
      }
      query={query}
      items={sortFacilitiesByMenuTypeAndVisits(query.currentData ?? [], menusVisits)}
      itemRenderer={item => <MenuTile item={item} selectedDate={day} />}
      noResults={{ icon: <RestaurantIcon aria-hidden />, title: label('Ref: no menu') }}
    />
  )
}
