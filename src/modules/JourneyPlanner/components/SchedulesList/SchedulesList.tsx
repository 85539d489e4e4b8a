/*
 * Searches for the buses between two stops and shows what the search has come to: a prompt while a
 * stop is missing, skeletons while loading, an error, a notice that there are no buses, or the
 * list. The order of these checks matters, because an empty result only means "no buses" once
 * loading and failure are ruled out. The hooks all run before the first return, as React needs the
 * same hooks in each render.
 */
import { ClockIcon } from '@/assets/icons/legacy/ClockIcon'
import { StatusErrorIcon } from '@/assets/icons/legacy/StatusErrorIcon'
import { getNotLoadedMessage } from '@/components/molecules/DataNotLoaded/getNotLoadedMessage'
import { WidgetPlaceholder } from '@/components/molecules/WidgetPlaceholder/WidgetPlaceholder'
import { toIsoTimeWithOffset } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import { useResultAnnouncement } from '@/helpers/hooks/useResultAnnouncement'
import { useGetSchedulesQuery } from '../../api/journeyPlannerApi'
import type { ScheduleType } from '../../types/bus'
import { ScheduleItem } from './ScheduleItem'
import styles from './SchedulesList.module.css'
import { SkeletonListItem } from './SkeletonListItem'

const PLACEHOLDERS = 10

/**
 * Picks the query field that carries the time, so that a query has just one of the two. With
 * `arrive`, the time goes into `arrivalUntil` and `departureFrom` is absent.
 */
const TIME_FIELDS = { leave: 'departureFrom', arrive: 'arrivalUntil' } as const

interface SchedulesListProps {
  originId: string | undefined
  destinationId: string | undefined
  scheduleType: ScheduleType
  scheduleDate: Date
  label: Label
}

export function SchedulesList(props: SchedulesListProps) {
  // A stop that is not chosen yet becomes an empty id, which the next line treats as incomplete.
  const { originId = '', destinationId = '', scheduleType, scheduleDate, label } = props
  const isIncomplete = !originId || !destinationId
  // These values identify the cached result, so a change to any of them starts a new search or
  // finds an earlier one.
  const query = {
    originStopId: originId,
    destinationStopId: destinationId,
    [TIME_FIELDS[scheduleType]]: toIsoTimeWithOffset(scheduleDate),
  }
  const schedules = useGetSchedulesQuery(query, { skip: isIncomplete })
  const notLoaded = getNotLoadedMessage(label, schedules.refetch)
  const noBuses = label('Ref: no items placeholder')
  // `currentData` is undefined until the present query has an answer, so buses from a former
  // search are not taken for results of this one.
  const buses = schedules.currentData ?? []
  // Gets undefined as long as there is no finished search to announce. After a failure, the error
  // title takes the place of the "no buses" text.
  useResultAnnouncement(
    isIncomplete || schedules.isFetching ? undefined : buses.length,
    schedules.isError ? notLoaded.title : noBuses,
  )

  if (isIncomplete)
    return <WidgetPlaceholder icon={<ClockIcon aria-hidden />} title={label('Ref: list placeholder')} />
  // `isFetching` is also true when a search is repeated or changed, where `isLoading` would cover
  // only the first load.
  if (schedules.isFetching)
    return (
      <ul className={styles.list} data-testid="schedules-loading">
        {Array.from({ length: PLACEHOLDERS }, (_, index) => (
          <SkeletonListItem key={index} />
        ))}
      </ul>
    )
  if (schedules.isError) return <WidgetPlaceholder {...notLoaded} />
  if (buses.length === 0) return <WidgetPlaceholder icon={<StatusErrorIcon aria-hidden />} title={noBuses} />
  return (
    <ul className={styles.list}>
      {buses.map((schedule, index) => (
        <ScheduleItem key={index} schedule={schedule} label={label} />
      ))}
    </ul>
  )
}
