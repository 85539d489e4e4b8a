/*
 * Lets the user pick the day and time of arrival and departure in four pickers. The parent holds
 * the stay: each pick goes through `changeStay`, which may move the other date too, and the whole
 * new stay is handed to `onChange`. The earliest dates to pick are worked out again from `value`
 * on each render.
 */
import { useEffect, useRef } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Title, TitleSize } from '@/components/atoms/Title/Title'
import { DateTime, DateTimeType } from '@/components/molecules/DateTime/DateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import { useToggle } from '@/helpers/hooks/useToggle'
import { changeStay, dateTypeValues, type DateTypeValue, getEarliest } from '../../helpers/stayDates'
import type { StayDates } from '../../types/requestForm'
import styles from './DateTimeFields.module.css'

interface DateTimeFieldsProps {
  value: StayDates
  onChange: (dates: StayDates) => void
  label: Label
}

export function DateTimeFields({ value, onChange, label }: DateTimeFieldsProps) {
  // Both time pickers share this toggle. "Validate" turns it on, and the dismissal turns it off
  // again, so that the next picker doesn't start with `close` set.
  const closing = useToggle()
  const { arrivalDate, departureDate } = value
  const earliest = getEarliest(value)

  // `DateTime` reports times with a delay. If two arrive between renders, the second must keep the first.
  const latest = useRef(value)
  // Takes over what the parent settled on, including changes that didn't come from these pickers.
  useEffect(() => {
    latest.current = value
  }, [value])
  // The ref is written at once, without waiting for the parent to render. If 18:05 for the arrival
  // and 07:00 for the departure come in between two renders, the second starts from a stay that
  // has 18:05. Starting from `value`, it would bring back the old arrival.
  const change = (type: DateTypeValue) => (picked: Date | string) => {
    latest.current = changeStay(latest.current, type, picked)
    onChange(latest.current)
  }

  const renderDate = (name: string, type: DateTypeValue, date: Date, minDate: Date) => (
    <div className={styles.field}>
      <Title size={TitleSize.BODYSBOLD}>{name}</Title>
      <DateTime value={date} formattedValue minDate={minDate} modalTitle={name} onChange={change(type)} />
    </div>
  )
  // The departure passes no `minDate`: its day is picked from the day after the arrival on, so its
  // time of day needs no limit.
  const renderTime = (name: string, type: DateTypeValue, date: Date, minDate?: Date) => (
    <div className={styles.field}>
      <Title size={TitleSize.BODYSBOLD}>{name}</Title>
      <DateTime
        type={DateTimeType.TIME}
        value={date}
        minDate={minDate}
        modalTitle={name}
        onChange={change(type)}
        close={closing.state}
        onDismiss={closing.toggleOff}
        footer={
          <Button look={ButtonLook.PRIMARY} fullWidth onClick={closing.toggleOn}>
            {label('Ref: Validate')}
          </Button>
        }
      />
    </div>
  )

  const { arrival, departure } = dateTypeValues
  return (
    <>
      <div className={styles.row}>
        {renderDate(label('Ref: Arrival date'), arrival, arrivalDate, earliest.arrivalDay)}
        {renderTime(label('Ref: Arrival time'), arrival, arrivalDate, earliest.arrivalTime)}
      </div>
      <div className={styles.row}>
        {renderDate(label('Ref: Departure date'), departure, departureDate, earliest.departureDay)}
        {renderTime(label('Ref: Departure time'), departure, departureDate)}
      </div>
    </>
  )
}
