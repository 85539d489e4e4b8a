/*
 * Two buttons that switch a site list between list view and map view; the parent owns the chosen
 * view, so a click just passes the wanted type to onChange and the pressed look follows from the
 * new view prop.
 */
import { ItemsListIcon } from '@/assets/icons/legacy/ItemsListIcon'
import { MapIcon } from '@/assets/icons/legacy/MapIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { LOCATION_LIST_TYPE, type LocationListType, Size } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'

interface ListMapToggleProps {
  view: LocationListType
  onChange: (view: LocationListType) => void
  label: Label
  /**
   * Puts the map button into its loading state; the list button ignores it.
   */
  isGeoLoading: boolean
}

/**
 * The array order is the button order, and each type doubles as React key and as text key for
 * label.
 */
const views = [
  { type: LOCATION_LIST_TYPE.LIST, icon: ItemsListIcon },
  { type: LOCATION_LIST_TYPE.MAP, icon: MapIcon },
]

export const ListMapToggle = ({ view, onChange, label, isGeoLoading }: ListMapToggleProps) => (
  <div className="inlineContainer">
    {views.map(({ type, icon }) => (
      <Button
        key={type}
        size={Size.SMALL}
        look={type === view ? ButtonLook.PRIMARY : ButtonLook.SECONDARY_INLINE}
        affix={icon}
        loading={type === LOCATION_LIST_TYPE.MAP && isGeoLoading}
        aria-pressed={type === view}
        onClick={() => onChange(type)}
      >
        {label(type, { textTransform: 'capitalize' })}
      </Button>
    ))}
  </div>
)
