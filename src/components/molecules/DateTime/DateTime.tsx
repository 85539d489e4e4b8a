/*
 * Renders a field that shows a date or a time and opens a modal to change it. A picked day closes
 * the calendar and is reported at once, while times are reported after a delay, so that quick
 * changes arrive as one. Dismissing the modal sends a waiting time first, so onChange comes before
 * onDismiss. In the native app, time fields use the device's own input instead of the modal. The
 * selected value stays with the caller.
 */
import { useState, type ReactNode } from 'react'
import { CalendarIcon } from '@/assets/icons/legacy/CalendarIcon'
import { ClockIcon } from '@/assets/icons/legacy/ClockIcon'
import { Calendar } from '@/components/molecules/Calendar/Calendar'
import { Modal } from '@/components/molecules/Modal/Modal'
import { TimePicker } from '@/components/molecules/TimePicker/TimePicker'
import { DATE_FORMAT, TIME_FORMAT } from '@/config/constants'
import { classNames } from '@/helpers/classNames'
import { formatAs, formatDate, toDate } from '@/helpers/dateTime'
import { getCurrentLanguageCode } from '@/helpers/getCurrentLanguageCode'
import { partId } from '@/helpers/partId'
import { bridge } from '@/native'
import styles from './DateTime.module.css'
import { NativeTimeInput } from './NativeTimeInput'
import { useDelayedReport } from './useDelayedReport'

/**
 * The object and the type share a name: DateTimeType.TIME is a value, and DateTimeType as a type
 * means 'date' or 'time'.
 */
export const DateTimeType = { DATE: 'date', TIME: 'time' } as const
export type DateTimeType = (typeof DateTimeType)[keyof typeof DateTimeType]

interface CommonProps {
  value?: Date | string | null
  /** The display format of the value. */
  format?: string
  placeholder?: string
  /** The earliest day, or the date whose time of day is the earliest time. */
  minDate?: Date
  modalTitle?: string
  footer?: ReactNode
  /** Closes the modal when it becomes true, for a button in the footer. `onDismiss` is called as usual. */
  close?: boolean
  /** Called with the shown date or time after the modal has closed. */
  onDismiss?: (shown: Date | string | null | undefined) => void
  id?: string
  className?: string
  'data-testid'?: string
}

interface DateFieldProps extends CommonProps {
  /**
   * Optional, so a field without a type is a date field. That is why the code tests for TIME and
   * treats everything else as a date.
   */
  type?: typeof DateTimeType.DATE
  /** Formats the day for the user's language instead of with `format`. */
  formattedValue?: boolean
  onChange?: (day: Date) => void
}

interface TimeFieldProps extends CommonProps {
  type: typeof DateTimeType.TIME
  /**
   * Not allowed for times, but declared so that the shared code can read it from either kind of
   * props.
   */
  formattedValue?: never
  /** Called with "HH:mm". */
  onChange?: (time: string) => void
}

export function DateTime(props: DateFieldProps | TimeFieldProps) {
  const isTime = props.type === DateTimeType.TIME
  const { value, minDate, modalTitle, footer, close, onDismiss, id, className } = props
  // The order matters, because placeholder falls back to format: an empty field with the format
  // "DD/MM/YYYY" shows that pattern.
  const { format = isTime ? TIME_FORMAT : DATE_FORMAT, placeholder = format } = props
  const { 'data-testid': testId = 'date-time' } = props

  const [isOpen, setIsOpen] = useState(false)
  const [lastClose, setLastClose] = useState(close)
  // Compared during rendering, so the modal closes without another paint in its open state. Only a
  // change to true closes it; while close stays true, the button can open the modal again, and the
  // next closing needs a false in between.
  if (close !== lastClose) {
    setLastClose(close)
    if (close) setIsOpen(false)
  }

  // The check narrows props to the time variant, whose onChange takes a string. Date fields never
  // schedule a report.
  const { schedule, flush } = useDelayedReport(time => {
    if (props.type === DateTimeType.TIME) props.onChange?.(time)
  })
  // The device's input then lies over the button. The button leaves the tab order and no longer
  // opens the modal, so the field remains a single stop for the keyboard.
  const usesNativePicker = isTime && bridge.isNative()
  // Ignores the display format, because both time inputs and onDismiss work with TIME_FORMAT.
  const time = isTime && value ? formatAs(value, TIME_FORMAT) : ''
  const dismiss = () => {
    setIsOpen(false)
    // A waiting time is newer than the value of this render, so it takes precedence. With 09:30 as
    // the value and 17:05 just typed, onDismiss gets 17:05; with nothing waiting, it gets 09:30.
    onDismiss?.(flush() ?? (isTime ? time : value))
  }

  const pickDay = (day: Date) => {
    setIsOpen(false)
    if (props.type !== DateTimeType.TIME) props.onChange?.(day)
  }

  const text = value ? describe(value, props.formattedValue, format) : placeholder
  // An aria-label replaces the visible text for screen readers, so it repeats the value, as in
  // "Arrival: 09:30". Without a title, the visible text is the name.
  const name = modalTitle && `${modalTitle}: ${text}`
  const Icon = isTime ? ClockIcon : CalendarIcon

  return (
    <div className={classNames(styles.field, className)}>
      <button
        type="button"
        className={styles.button}
        aria-label={name}
        aria-haspopup="dialog"
        tabIndex={usesNativePicker ? -1 : undefined}
        onClick={() => setIsOpen(!usesNativePicker)}
        data-testid={testId}
      >
        <span className={classNames(styles.text, !value && styles.placeholder)}>{text}</span>
        <Icon aria-hidden width={20} height={20} />
      </button>
      {usesNativePicker && <NativeTimeInput value={time} name={name} onChange={schedule} />}
      <Modal
        isOpen={isOpen}
        title={modalTitle}
        footer={footer}
        contentClassName={styles.content}
        onDismiss={dismiss}
        data-testid={partId(testId, 'modal')}
      >
        {isTime ? (
          <TimePicker
            id={partId(id, 'timepicker')}
            value={time || undefined}
            minTime={minDate && formatAs(minDate, TIME_FORMAT)}
            onChange={schedule}
          />
        ) : (
          <Calendar value={value ? toDate(value) : null} minDate={minDate} onChange={pickDay} />
        )}
      </Modal>
    </div>
  )
}

/**
 * With isFormatted set, the format is ignored.
 */
const describe = (value: Date | string, isFormatted: boolean | undefined, format: string) =>
  isFormatted ? formatDate(value, getCurrentLanguageCode()) : formatAs(value, format)
