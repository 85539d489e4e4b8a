import { ClockIcon } from '@/assets/icons/legacy/ClockIcon'
import { StatusErrorIcon } from '@/assets/icons/legacy/StatusErrorIcon'
import { getNotLoadedMessage } from '@/components/molecules/DataNotLoaded/getNotLoadedMessage'
import { WidgetPlaceholder } from '@/components/molecules/WidgetPlaceholder/WidgetPlaceholder'
import type { Label } from '@/helpers/hooks/useLabel'
import { useGetSchedulesQuery } from '../../api/journeyPlannerApi'
import type { BusScheduleQuery } from '../../types/bus'
import { ScheduleItem } from './ScheduleItem'
import styles from './SchedulesList.module.css'
import { SkeletonListItem } from './SkeletonListItem'

const PLACEHOLDERS = 10

interface SchedulesListProps {
  query: BusScheduleQuery
  label: Label
}

/** The buses that fit, or what stands in the way of showing some. */
export function SchedulesList({ query, label }: SchedulesListProps) {
  const isIncomplete = !query.originStopId || !query.destinationStopId
  const {
    currentData = [],
    isFetching,
    isError,
    refetch,
  } = useGetSchedulesQuery(query, { skip: isIncomplete })

  if (isIncomplete)
    return <WidgetPlaceholder icon={<ClockIcon aria-hidden />} title={label('Ref: list placeholder')} />
  if (isFetching)
    return (
      <ul className={styles.list} data-testid="schedules-loading">
        {Array.from({ length: PLACEHOLDERS }, (_, index) => (
          <SkeletonListItem key={index} />
        ))}
      </ul>
    )
  if (isError) return <WidgetPlaceholder {...getNotLoadedMessage(label, refetch)} />
  if (currentData.length === 0)
    return (
      <WidgetPlaceholder icon={<StatusErrorIcon aria-hidden />} title={label('Ref: no items placeholder')} />
    )
  return (
    <ul className={styles.list}>
      {currentData.map((schedule, index) => (
        <ScheduleItem key={index} schedule={schedule} label={label} />
      ))}
    </ul>
  )
}
