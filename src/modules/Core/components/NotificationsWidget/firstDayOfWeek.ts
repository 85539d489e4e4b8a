/*
 * Finds the local midnight at which the current week began, by the custom of the language's
 * region.
 */
import { addDays, toLocale } from '@/helpers/dateTime'

interface WeekInfo {
  firstDay: number
}
type LocaleWithWeeks = Intl.Locale & { getWeekInfo?: () => WeekInfo; weekInfo?: WeekInfo }

/** The weekday, 0 for Sunday, on which the language's region starts its week. */
export function getFirstWeekday(languageCode: string) {
  const locale = new Intl.Locale(toLocale(languageCode) ?? 'en').maximize() as LocaleWithWeeks
  // Monday is assumed if the engine has no week data. Sunday comes as 7, which the remainder turns
  // into 0.
  const { firstDay } = locale.getWeekInfo?.() ?? locale.weekInfo ?? { firstDay: 1 }
  return firstDay % 7
}

export function getStartOfWeek(languageCode: string, now = new Date()) {
  // Adding 7 avoids a negative remainder: Sunday with weeks from Monday gives (0 - 1 + 7) % 7 = 6.
  const daysSince = (now.getDay() - getFirstWeekday(languageCode) + 7) % 7
  const today = new Date(now.getFullYear(), now.getMonth(), now.getDate())
  return addDays(today, -daysSince)
}
