/*
 * Lets the user pick a time of day with two `TimeInput` fields. The chosen time is state, and what
 * is shown is that time fitted to `minTime`. Digits being typed are held apart until the field
 * loses the focus; then `commit` fits the result, stores it and reports it through `onChange`.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { classNames } from '@/helpers/classNames'
import { twoDigits } from '@/helpers/dateTime'
import { useAnnouncement } from '@/helpers/hooks/useAnnouncement'
import { useLabel } from '@/helpers/hooks/useLabel'
import { partId } from '@/helpers/partId'
import { TimeInput } from './TimeInput'
import { fitTime, formatTimeOfDay, minuteFloor, parseTime, type TimeOfDay } from './timeOfDay'
import styles from './TimePicker.module.css'

interface TimePickerProps {
  id?: string
  /** "HH:mm", like `minTime` and what `onChange` receives. */
  value?: string
  minTime?: string
  className?: string
  onChange?: (time: string) => void
  'data-testid'?: string
}

type Unit = keyof TimeOfDay

export function TimePicker({
  id,
  value = '00:00',
  minTime = '00:00',
  className,
  onChange,
  'data-testid': testId = 'time-picker',
}: TimePickerProps) {
  const label = useLabel()
  const earliest = parseTime(minTime)
  // `value` is read on the first render only; later changes of the prop don't alter the time.
  const [chosen, setChosen] = useState(() => parseTime(value))
  const time = fitTime(chosen, earliest)
  // The time the parent is known to have: first its own `value`, then the last one reported. With
  // 09:00 and a `minTime` of 10:30, the shown time differs from it, so the effect below reports
  // 10:30.
  const known = useRef(formatTimeOfDay(chosen))
  const [typed, setTyped] = useState<{ unit: Unit; text: string }>()
  // A ref, not state, because `type` can move the focus at once, and the blur then needs the
  // number before the next render.
  const typedNumber = useRef<{ unit: Unit; number: number }>(undefined)
  const picker = useRef<HTMLDivElement>(null)
  const inputs = { hours: useRef<HTMLInputElement>(null), minutes: useRef<HTMLInputElement>(null) }

  // Calls `onChange` even if the time stays the same, as when a field is left untouched.
  const commit = (change: Partial<TimeOfDay>) => {
    const next = fitTime({ ...time, ...change }, earliest)
    setChosen(next)
    known.current = formatTimeOfDay(next)
    onChange?.(known.current)
  }

  const shown = formatTimeOfDay(time)
  useAnnouncement(shown)
  const tell = useEffectEvent((text: string) => {
    if (known.current !== text) commit({})
  })
  // Reports the shown time even without any input, because `minTime` may have changed it.
  useEffect(() => tell(shown), [shown])

  const commitTyped = () => {
    const { unit, number } = typedNumber.current ?? {}
    // Cleared first, so that a later blur without typing doesn't apply the number again.
    typedNumber.current = undefined
    commit(unit ? { [unit]: number } : {})
  }

  const type = (unit: Unit, text: string) => {
    if (!/^\d*$/.test(text)) return
    typedNumber.current = { unit, number: Number(text) }
    setTyped({ unit, text: text && String(Number(text)) })
    // Counts the raw text, so "07" is complete although its number has one digit. Moving the focus
    // triggers `leave`, which commits.
    if (text.length < 2) return
    if (unit === 'hours') inputs.minutes.current?.focus()
    // Focuses the picker instead of just blurring the field: a modal would return the focus to the field, which then
    // empties.
    else picker.current?.focus()
  }

  const leave = () => {
    setTyped(undefined)
    commitTyped()
  }

  // If the picker is unmounted while a field has the focus, no blur event fires.
  const commitUnfinished = useEffectEvent(() => {
    if (typedNumber.current) commitTyped()
  })
  useLayoutEffect(() => () => commitUnfinished(), [])

  const fieldProps = (unit: Unit) => ({
    unit,
    label,
    id: partId(id, unit),
    inputRef: inputs[unit],
    value: typed?.unit === unit ? typed.text : twoDigits(time[unit]),
    // Empties the field, so that the first digit replaces the old number. Leaving it shows the
    // time again.
    onFocus: () => setTyped({ unit, text: '' }),
    onChange: (text: string) => type(unit, text),
    onBlur: leave,
    // Nothing carries over: 59 minutes plus 1 is cut back to 59 and the hour stays.
    onMore: () => commit({ [unit]: time[unit] + 1 }),
    onLess: () => commit({ [unit]: time[unit] - 1 }),
    'data-testid': partId(testId, unit),
  })

  return (
    <div ref={picker} tabIndex={-1} className={classNames(styles.picker, className)} data-testid={testId}>
      <TimeInput {...fieldProps('hours')} min={earliest.hours} max={23} />
      <span aria-hidden>:</span>
      <TimeInput {...fieldProps('minutes')} min={minuteFloor(time.hours, earliest)} max={59} />
    </div>
  )
}
