import { Device } from '@capacitor/device'
import { CapacitorCalendar } from '@ebarooni/capacitor-calendar'
import type { CalendarEntry, Platform } from '../bridge'

const IOS_17 = 170_000

/** Before iOS 17, the event editor stays empty unless the user has granted access to the calendar. */
async function asksForAccess(platform: Platform) {
  if (platform !== 'ios') return false
  const { iOSVersion = IOS_17 } = await Device.getInfo()
  return iOSVersion < IOS_17
}

export async function addToCalendar(
  platform: Platform,
  { title, location, notes, start, end }: CalendarEntry,
) {
  // The result doesn't matter: after a refusal, the editor itself explains how to grant access.
  if (await asksForAccess(platform)) await CapacitorCalendar.requestWriteOnlyCalendarAccess()
  await CapacitorCalendar.createEventWithPrompt({
    title,
    location,
    description: notes,
    startDate: start.getTime(),
    endDate: end.getTime(),
  })
}
