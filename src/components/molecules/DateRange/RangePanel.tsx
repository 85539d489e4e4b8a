/*
 * Shows the calendar in which a range is marked, with one or two months depending on the window
 * width. The span comes in as local dates, is converted to the calendar's own date type, and is
 * converted back when reported. Marking takes two reports: FirstDay sends the first press with an
 * open end, then the calendar's onChange sends both days. The caller holds the span.
 */
import { useContext, useEffect, useEffectEvent } from 'react'
import { I18nProvider } from 'react-aria-components/I18nProvider'
import { RangeCalendar, RangeCalendarStateContext } from 'react-aria-components/RangeCalendar'
import { toCalendarDate, toLocalDay } from '@/components/molecules/Calendar/calendarDates'
import { BREAKPOINTS } from '@/config/constants'
import { toLocale } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import styles from './DateRange.module.css'
import type { DaySpan } from './daySpan'
import { RangeMonth } from './RangeMonth'

interface RangePanelProps {
  label: Label
  languageCode: string | undefined
  span: DaySpan
  onMark: (span: DaySpan) => void
  'data-testid': string
}

export default function RangePanel({
  label,
  languageCode,
  span,
  onMark,
  'data-testid': testId,
}: RangePanelProps) {
  const { width } = useWindowSize()
  // A width equal to the breakpoint still gets one month.
  const months = width > BREAKPOINTS.TABLET ? 2 : 1
  // The calendar's value needs both ends, so a span with one end is shown as a single day: 12
  // March without an end becomes 12 March to 12 March.
  const start = span.start ?? span.end
  const end = span.end ?? span.start
  const value = start && end ? { start: toCalendarDate(start), end: toCalendarDate(end) } : null

  return (
    <I18nProvider locale={toLocale(languageCode)}>
      <RangeCalendar
        aria-label={label('Ref: Calendar')}
        className={styles.months}
        visibleDuration={{ months }}
        pageBehavior="single"
        // Leaving the calendar after the first press must not select a second day; the first one has been reported
        // already.
        commitBehavior="reset"
        value={value}
        onChange={range => onMark({ start: toLocalDay(range.start), end: toLocalDay(range.end) })}
      >
        <FirstDay onMark={day => onMark({ start: day, end: null })} />
        {Array.from({ length: months }, (_, index) => (
          <RangeMonth
            key={index}
            index={index}
            isLast={index === months - 1}
            label={label}
            languageCode={languageCode}
            data-testid={testId}
          />
        ))}
      </RangeCalendar>
    </I18nProvider>
  )
}

/** Reports the first day of a range as soon as it is pressed. */
function FirstDay({ onMark }: { onMark: (day: Date) => void }) {
  // The calendar sets the anchor at the first press and clears it once the range is complete. Its
  // onChange stays silent until then, which is why the anchor is watched.
  const anchor = useContext(RangeCalendarStateContext)?.anchorDate
  // The effect event calls the latest onMark without being a dependency. The parent passes a new
  // function on each render, so as a dependency it would make the effect report, render and report
  // again without end.
  const report = useEffectEvent(onMark)
  useEffect(() => {
    if (anchor) report(toLocalDay(anchor))
  }, [anchor])
  // This is a component of its own because the calendar state is only available below
  // RangeCalendar.
  return null
}
