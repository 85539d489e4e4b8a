import dayjs from 'dayjs'
import { MultiCardSelect } from '@/components/atoms/MultiCardSelect/MultiCardSelect'
import { DateTime, DateTimeType } from '@/components/molecules/DateTime/DateTime'
import { scheduleTypeValues } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'
import type { ScheduleType } from '../TimeTable/scheduleQuery'
import styles from './ScheduleFields.module.css'

const DAY_FORMAT = 'DD/MM/YYYY'

interface ScheduleFieldsProps {
  scheduleType: ScheduleType
  scheduleDate: Date
  setScheduleType: (type: ScheduleType) => void
  onPick: (picked: Date | string) => void
  label: Label
}

/** When the bus leaves, or arrives. */
export function ScheduleFields(props: ScheduleFieldsProps) {
  const { scheduleType, scheduleDate, setScheduleType, onPick, label } = props
  const options = [
    { value: scheduleTypeValues.leave, label: label('leave at') },
    { value: scheduleTypeValues.arrive, label: label('arrive at') },
  ]
  const chosen = options.find(({ value }) => value === scheduleType)?.label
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
          minDate={dayjs().toDate()}
          modalTitle={chosen}
          onChange={onPick}
        />
        <span className={styles.at}>{label('at')}</span>
        <DateTime type={DateTimeType.TIME} value={scheduleDate} modalTitle={chosen} onChange={onPick} />
      </div>
    </>
  )
}
