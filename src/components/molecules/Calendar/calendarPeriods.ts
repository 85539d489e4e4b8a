/** The period that the calendar shows, with a tile for each of its days, months or years. */
export type CalendarView = 'month' | 'year' | 'decade'

/** From the most to the least detailed. */
export const CALENDAR_VIEWS: CalendarView[] = ['month', 'year', 'decade']

const YEARS_IN_DECADE = 10

export function startOfPeriod(date: Date, view: CalendarView) {
  const year = date.getFullYear()
  if (view === 'month') return new Date(year, date.getMonth(), 1)
  return new Date(view === 'year' ? year : year - (year % YEARS_IN_DECADE), 0, 1)
}

/** The start of the period that lies `steps` periods after the one of `date`. */
export function movePeriod(date: Date, view: CalendarView, steps: number) {
  const start = startOfPeriod(date, view)
  if (view === 'month') return new Date(start.getFullYear(), start.getMonth() + steps, 1)
  return new Date(start.getFullYear() + steps * (view === 'year' ? 1 : YEARS_IN_DECADE), 0, 1)
}

export function formatPeriod(date: Date, view: CalendarView, locale: string | undefined) {
  if (view === 'month') return formatMonth(date, locale)
  const year = new Intl.DateTimeFormat(locale, { year: 'numeric' })
  const start = startOfPeriod(date, view)
  return view === 'year'
    ? year.format(start)
    : year.formatRange(start, new Date(start.getFullYear() + YEARS_IN_DECADE - 1, 0, 1))
}

export function formatMonth(date: Date, locale: string | undefined) {
  const text = new Intl.DateTimeFormat(locale, { month: 'long', year: 'numeric' }).format(date)
  return text.charAt(0).toLocaleUpperCase(locale) + text.slice(1)
}

/** The months of a year, or the years of a decade. */
export function tilesOfPeriod(date: Date, view: 'year' | 'decade') {
  const year = startOfPeriod(date, view).getFullYear()
  return view === 'year'
    ? Array.from({ length: 12 }, (_, month) => new Date(year, month, 1))
    : Array.from({ length: YEARS_IN_DECADE }, (_, index) => new Date(year + index, 0, 1))
}

export const isPeriodOutside = (date: Date, view: CalendarView, minDate?: Date, maxDate?: Date) =>
  (minDate !== undefined && movePeriod(date, view, 1) <= minDate) ||
  (maxDate !== undefined && startOfPeriod(date, view) > maxDate)
