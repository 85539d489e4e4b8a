import dayjs from 'dayjs'
import { toLocale } from '@/helpers/dateTime'

interface WeekInfo {
  firstDay: number
}
type LocaleWithWeeks = Intl.Locale & { getWeekInfo?: () => WeekInfo; weekInfo?: WeekInfo }

/** The weekday, 0 for Sunday, on which the language's region starts its week. */
export function getFirstWeekday(languageCode: string) {
  const locale = new Intl.Locale(toLocale(languageCode) ?? 'en').maximize() as LocaleWithWeeks
  const { firstDay } = locale.getWeekInfo?.() ?? locale.weekInfo ?? { firstDay: 1 }
  return firstDay % 7
}

export function getStartOfWeek(languageCode: string, today = dayjs()) {
  const daysSince = (today.day() - getFirstWeekday(languageCode) + 7) % 7
  return today.startOf('day').subtract(daysSince, 'day')
}
