import type { Locator } from '@playwright/test'

/** Picks a day of this month or the next in an open calendar. */
export async function pickDay(calendar: Locator, day: Date) {
  const isThisMonth = day.getMonth() === new Date().getMonth()
  if (!isThisMonth) await calendar.getByRole('button', { name: 'Next Month' }).click()
  const name = day.toLocaleDateString('en-GB', { day: 'numeric', month: 'long', year: 'numeric' })
  // The comma follows the weekday. Without it, the 1st would also be the 11th, 21st and 31st.
  await calendar.getByRole('button', { name: `, ${name}` }).click()
}
