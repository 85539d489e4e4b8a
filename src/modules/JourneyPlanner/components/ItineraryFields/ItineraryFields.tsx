import { Location24Icon } from '@/assets/icons/line/Location24Icon'
import { Select, type SelectOption } from '@/components/atoms/Select/Select'
import { Skeleton } from '@/components/atoms/Skeleton/Skeleton'
import { AnyNotLoaded } from '@/components/molecules/DataNotLoaded/AnyNotLoaded'
import type { Label } from '@/helpers/hooks/useLabel'
import { useGetDestinationsQuery, useGetOriginsQuery } from '../../api/journeyPlannerApi'
import type { BusStop } from '../../types/bus'
import styles from './ItineraryFields.module.css'

interface ItineraryFieldsProps {
  selectedOrigin?: BusStop
  selectedDestination?: BusStop
  setSelectedOrigin: (stop: BusStop) => void
  setSelectedDestination: (stop: BusStop) => void
  label: Label
}

const toOption = ({ id, name }: BusStop) => ({ value: id, label: name })
const toStop = ({ value, label }: SelectOption) => ({ id: String(value), name: label })

/** Where the bus leaves, and which of the stops that it reaches from there it goes to. */
export function ItineraryFields(props: ItineraryFieldsProps) {
  const { selectedOrigin, selectedDestination, setSelectedOrigin, setSelectedDestination, label } = props
  const origins = useGetOriginsQuery()
  const destinations = useGetDestinationsQuery(selectedOrigin?.id ?? '', { skip: !selectedOrigin })

  return (
    <>
      <div className={styles.fields}>
        <span aria-hidden className={styles.route}>
          <span className={styles.dots} />
          <Location24Icon className="icon_primary" width={20} height={20} />
        </span>
        <Select
          placeholder={label('from (followed by a location)', { textTransform: 'capitalize' })}
          value={selectedOrigin && toOption(selectedOrigin)}
          options={(origins.data ?? []).map(toOption)}
          noOptionsMessage={origins.isLoading ? <Skeleton width="60%" /> : undefined}
          onChange={option => setSelectedOrigin(toStop(option))}
        />
        <Select
          placeholder={label('to (followed by a location)', { textTransform: 'capitalize' })}
          value={selectedDestination ? toOption(selectedDestination) : null}
          options={(destinations.isFetching ? [] : (destinations.currentData ?? [])).map(toOption)}
          noOptionsMessage={destinations.isFetching ? <Skeleton width="60%" /> : undefined}
          onChange={option => setSelectedDestination(toStop(option))}
        />
      </div>
      <AnyNotLoaded queries={[origins, destinations]} />
    </>
  )
}
