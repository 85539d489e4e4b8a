import { Device } from '@capacitor/device'
import { CapacitorCalendar } from '@ebarooni/capacitor-calendar'
import type { CalendarEntry, Platform } from '../bridge'

const IOS_17 = 170_000

/** Later versions open their editor for every app; earlier ones leave it empty until the user has been asked. */
async function asksForAccess(platform: Platform) {
  if (platform !== 'ios') return false
  const { iOSVersion = IOS_17 } = await Device.getInfo()
  return iOSVersion < IOS_17
}

export async function addToCalendar(
  platform: Platform,
  { title, location, notes, start, end }: CalendarEntry,
) {
  // After a refusal the editor itself tells where to allow it.
  if (await asksForAccess(platform)) await CapacitorCalendar.requestWriteOnlyCalendarAccess()
  await CapacitorCalendar.createEventWithPrompt({
    title,
    location,
    description: notes,
    startDate: start.getTime(),
    endDate: end.getTime(),
  })
}
