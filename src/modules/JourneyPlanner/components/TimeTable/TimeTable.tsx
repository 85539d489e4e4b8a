import { useState } from 'react'
import { Card } from '@/components/molecules/Card/Card'
import { applyPick } from '@/components/molecules/DateTime/applyPick'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { scheduleTypeValues } from '@/config/constants'
import { toLocalDate } from '@/helpers/dateTime'
import { useJourneyPlannerTranslation } from '../../hooks/useJourneyPlannerTranslation'
import type { BusStop } from '../../types/bus'
import { ItineraryFields } from '../ItineraryFields/ItineraryFields'
import { ScheduleFields } from '../ScheduleFields/ScheduleFields'
import { SchedulesList } from '../SchedulesList/SchedulesList'
import { type ScheduleType, toScheduleQuery } from './scheduleQuery'

interface Itinerary {
  origin?: BusStop
  destination?: BusStop
}

/** The next buses between two stops. */
export default function TimeTable() {
  const label = useJourneyPlannerTranslation('TimeTable')
  const [{ origin, destination }, setItinerary] = useState<Itinerary>({})
  const [scheduleType, setScheduleType] = useState<ScheduleType>(scheduleTypeValues.leave)
  const [scheduleDate, setScheduleDate] = useState(() => new Date())

  const chooseStops = (stops: Itinerary) => {
    setItinerary(stops)
    // A page that stayed open overnight would look for the last evening's buses.
    const now = new Date()
    if (scheduleDate < toLocalDate(now)) setScheduleDate(now)
  }
  return (
    <SimplePage title={label('Ref: Page title')} hasBackLink={false}>
      <Container>
        <Column.Side>
          <Card>
            <ItineraryFields
              selectedOrigin={origin}
              selectedDestination={destination}
              setSelectedOrigin={stop => chooseStops({ origin: stop })}
              setSelectedDestination={stop => chooseStops({ origin, destination: stop })}
              label={label}
            />
          </Card>
          <Card>
            <ScheduleFields
              scheduleType={scheduleType}
              scheduleDate={scheduleDate}
              setScheduleType={setScheduleType}
              // A time is told a moment after it was chosen; a new day must not be lost to it.
              onPick={picked => setScheduleDate(date => applyPick(date, picked))}
              label={label}
            />
          </Card>
        </Column.Side>
        <Column.Main>
          <SchedulesList
            query={toScheduleQuery([origin?.id ?? '', destination?.id ?? ''], scheduleType, scheduleDate)}
            label={label}
          />
        </Column.Main>
      </Container>
    </SimplePage>
  )
}
