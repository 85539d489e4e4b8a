/*
 * Picks the part of the day for a local time, with its translated greeting.
 */
import type { heroImages } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'

type DaySection = keyof typeof heroImages.default

/** Each part of the day, with the hour at which it begins. */
const sections: [hour: number, daySection: DaySection, greeting: string][] = [
  [18, 'GOOD_EVENING_BEFORE_MIDNIGHT', 'Ref: Good evening before midnight'],
  [12, 'GOOD_AFTERNOON', 'Ref: Good afternoon'],
  [6, 'GOOD_MORNING', 'Ref: Good morning'],
  [0, 'GOOD_EVENING_AFTER_MIDNIGHT', 'Ref: Good evening after midnight'],
]

export function getWelcomeData(label: Label, now = new Date()) {
  // The sections must stay ordered from the latest hour down, since find takes the first that has
  // begun: at 14 o'clock 18 fails and 12 matches. The fallback serves an invalid date, whose hour
  // is NaN.
  const [, daySection, greeting] = sections.find(([hour]) => now.getHours() >= hour) ?? sections[3]!
  return { welcomeMessage: label(greeting), daySection }
}
