/*
 * Holds the whole state of a bus search: two stops, the schedule type and the date. The fields in
 * the side column change this state through the setters, and the list in the main column receives
 * the result as props. Each change therefore leads straight to a new search, without a submit
 * button. Keeping the state here is what lets the fields and the list share it.
 */
import { useState } from 'react'
import { Card } from '@/components/molecules/Card/Card'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { scheduleTypeValues } from '@/config/constants'
import { toIsoDateString } from '@/helpers/dateTime'
import { useToday } from '@/helpers/hooks/useToday'
import { useJourneyPlannerTranslation } from '../../hooks/useJourneyPlannerTranslation'
import type { ScheduleType, StopOption } from '../../types/bus'
import { ItineraryFields } from '../ItineraryFields/ItineraryFields'
import { ScheduleFields } from '../ScheduleFields/ScheduleFields'
import { SchedulesList } from '../SchedulesList/SchedulesList'

export default function TimeTable() {
  const label = useJourneyPlannerTranslation('TimeTable')
  // Both stops start out undefined, and the list does not search before both are set.
  const [selectedOrigin, setSelectedOrigin] = useState<StopOption>()
  const [selectedDestination, setSelectedDestination] = useState<StopOption>()
  const [scheduleType, setScheduleType] = useState<ScheduleType>(scheduleTypeValues.leave)
  // The function form takes the current time once, on the first render. The check below compares
  // days as text, which works because ISO dates sort in calendar order: "2024-04-30" comes before
  // "2024-05-01". It sets state during rendering, which makes React render again at once, so it
  // has to stay behind a condition that the new date no longer meets.
  const [scheduleDate, setScheduleDate] = useState(() => new Date())

  // A page that was left open overnight would otherwise search for yesterday's buses.
  if (toIsoDateString(scheduleDate) < useToday()) setScheduleDate(() => new Date())

  return (
    <SimplePage title={label('Ref: Page title')} hasBackLink={false}>
      <Container>
        <Column.Side>
          <Card>
            <ItineraryFields
              selectedOrigin={selectedOrigin}
              selectedDestination={selectedDestination}
              setSelectedOrigin={setSelectedOrigin}
              setSelectedDestination={setSelectedDestination}
              label={label}
            />
          </Card>
          <Card>
            <ScheduleFields
              scheduleType={scheduleType}
              scheduleDate={scheduleDate}
              setScheduleType={setScheduleType}
              setScheduleDate={setScheduleDate}
              label={label}
            />
          </Card>
        </Column.Side>
        <Column.Main>
          <SchedulesList
            originId={selectedOrigin?.value}
            destinationId={selectedDestination?.value}
            scheduleType={scheduleType}
            scheduleDate={scheduleDate}
            label={label}
          />
        </Column.Main>
      </Container>
    </SimplePage>
  )
}
