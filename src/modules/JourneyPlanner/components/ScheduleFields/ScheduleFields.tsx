/*
 * Renders the choice between leaving and arriving, followed by a day input and a time input. Both
 * inputs show the same `Date`, which the parent holds, and both report to `pick`, which uses
 * `applyPick` to merge the picked part into that date. The label of the chosen type also serves as
 * the title of both pickers.
 */
import type { Dispatch, SetStateAction } from 'react'
import { MultiCardSelect } from '@/components/atoms/MultiCardSelect/MultiCardSelect'
import { applyPick } from '@/components/molecules/DateTime/applyPick'
import { DateTime, DateTimeType } from '@/components/molecules/DateTime/DateTime'
import { scheduleTypeValues } from '@/config/constants'
import { startOfToday } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import type { ScheduleType } from '../../types/bus'
import styles from './ScheduleFields.module.css'

const DAY_FORMAT = 'DD/MM/YYYY'

interface ScheduleFieldsProps {
  scheduleType: ScheduleType
  scheduleDate: Date
  setScheduleType: (type: ScheduleType) => void
  /**
   * A full state setter rather than a plain callback, since `pick` passes it an updater function.
   * The updater receives the latest date, not the one from the render in which the picker was
   * opened.
   */
  setScheduleDate: Dispatch<SetStateAction<Date>>
  label: Label
}

export function ScheduleFields(props: ScheduleFieldsProps) {
  const { scheduleType, scheduleDate, setScheduleType, setScheduleDate, label } = props
  const options = [
    { value: scheduleTypeValues.leave, label: label('leave at') },
    { value: scheduleTypeValues.arrive, label: label('arrive at') },
  ]
  // Follows the selection: while `leave` is selected, both pickers are titled with the "leave at"
  // label.
  const chosen = options.find(({ value }) => value === scheduleType)?.label
  // `DateTime` reports a chosen time with a delay; a day chosen in the meantime must be kept.
  const pick = (picked: Date | string) => setScheduleDate(date => applyPick(date, picked))
  return (
    <>
      <MultiCardSelect
        options={options}
        values={[scheduleType]}
        isMultiple={false}
        preventUnselect
        columns={2}
        onChange={({ value }) => setScheduleType(value as ScheduleType)}
      />
      <div className={styles.moment}>
        <DateTime
          value={scheduleDate}
          format={DAY_FORMAT}
          minDate={startOfToday()}
          modalTitle={chosen}
          onChange={pick}
        />
        <span className={styles.at}>{label('at')}</span>
        <DateTime type={DateTimeType.TIME} value={scheduleDate} modalTitle={chosen} onChange={pick} />
      </div>
    </>
  )
}
