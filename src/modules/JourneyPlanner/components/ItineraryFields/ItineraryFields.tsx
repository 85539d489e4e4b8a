/*
 * Lets the user pick an origin stop and then a destination. The parent holds both choices; they
 * come in as props and changes go back through the setters. Origins load at once, while
 * destinations load for the chosen origin's id, so the second list depends on the first choice.
 * Both queries are also handed to `AnyNotLoaded`, which covers their failures in one place below
 * the fields.
 */
import { Location24Icon } from '@/assets/icons/line/Location24Icon'
import { Select } from '@/components/atoms/Select/Select'
import { Skeleton } from '@/components/atoms/Skeleton/Skeleton'
import { AnyNotLoaded } from '@/components/molecules/DataNotLoaded/AnyNotLoaded'
import type { Label } from '@/helpers/hooks/useLabel'
import { useGetDestinationsQuery, useGetOriginsQuery } from '../../api/journeyPlannerApi'
import type { BusStop, StopOption } from '../../types/bus'
import styles from './ItineraryFields.module.css'

interface ItineraryFieldsProps {
  selectedOrigin: StopOption | undefined
  selectedDestination: StopOption | undefined
  setSelectedOrigin: (stop: StopOption) => void
  /**
   * Accepts undefined, unlike the origin's setter, because a change of origin clears the
   * destination.
   */
  setSelectedDestination: (stop?: StopOption) => void
  label: Label
}

const toOption = ({ id, name }: BusStop): StopOption => ({ value: id, label: name })

export function ItineraryFields(props: ItineraryFieldsProps) {
  const { selectedOrigin, selectedDestination, setSelectedOrigin, setSelectedDestination, label } = props
  const origins = useGetOriginsQuery()
  // Skipped until there is an origin, so the fallback id is not requested. The options further
  // down use `currentData`, which belongs to the current origin, where `data` could still hold the
  // stops of the previous one.
  const destinations = useGetDestinationsQuery(selectedOrigin?.value ?? '', { skip: !selectedOrigin })

  const chooseOrigin = (stop: StopOption) => {
    setSelectedOrigin(stop)
    // Without this, a destination picked for the former origin would stay selected, although the
    // list now holds the stops for another one.
    setSelectedDestination(undefined)
  }
  return (
    <>
      <div className={styles.fields}>
        <span aria-hidden className={styles.route}>
          <span className={styles.dots} />
          <Location24Icon className="icon_primary" width={20} height={20} />
        </span>
        <Select
          placeholder={label('from (followed by a location)', { textTransform: 'capitalize' })}
          value={selectedOrigin}
          options={(origins.data ?? []).map(toOption)}
          noOptionsMessage={origins.isLoading ? <Skeleton width="60%" /> : undefined}
          onChange={chooseOrigin}
        />
        <Select
          placeholder={label('to (followed by a location)', { textTransform: 'capitalize' })}
          value={selectedDestination}
          options={(destinations.isFetching ? [] : (destinations.currentData ?? [])).map(toOption)}
          noOptionsMessage={destinations.isFetching ? <Skeleton width="60%" /> : undefined}
          onChange={setSelectedDestination}
        />
      </div>
      <AnyNotLoaded queries={[origins, destinations]} />
    </>
  )
}
