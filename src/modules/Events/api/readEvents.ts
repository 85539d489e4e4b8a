/*
 * Turns loosely filled answers about events into complete objects, so that components needn't
 * handle null. List and details share one reader for the common fields and differ in images: a
 * list keeps the image id, details wait for an address. Details also sort errors into refusals,
 * which are returned as results, and failures, which are undefined.
 */
import type { ApiError } from '@/api/types'
import { toIsoDateString } from '@/helpers/dateTime'
import { getRecordAddress } from '@/helpers/images/getRecordAddress'
import { readReactions } from '@/helpers/reactions.helpers'
import { readDay } from '@/helpers/readDateTime'
import { readItems } from '@/helpers/readItems'
import { isOfOtherSite, readSiteIds } from '@/helpers/siteIds'
import type {
  Event,
  EventDetails,
  EventDetailsRecord,
  EventDetailsResult,
  EventPreference,
  EventRecord,
} from '../types/event'

/**
 * Keeps the order of the answer; callers that need the last day by date must sort.
 */
function readDays(days: EventRecord<unknown>['eventDates']) {
  const known = (days ?? []).map(readDay).filter(day => day !== undefined)
  // Duplicates are removed as strings, because a Set compares Date objects by identity and would
  // keep both.
  return [...new Set(known.map(toIsoDateString))]
}

const readEvent = (record: EventRecord<unknown>): Event => ({
  id: record.id,
  name: record.name ?? '',
  description: record.description ?? '',
  location: record.location ?? '',
  startDate: record.startDate ?? '',
  endDate: record.endDate ?? '',
  eventDates: readDays(record.eventDates),
  preferences: readItems(record.preferences),
  isUserInterested: record.isUserInterested ?? false,
  reactions: readReactions(record.reactions),
})

/** For a site without events the answer may lack the list. */
export function readEvents(answer: unknown): Event[] {
  // The fallback lets a null or undefined answer be destructured; readItems then turns the missing
  // list into an empty one.
  const { events } = (answer ?? {}) as { events?: (EventRecord<string> | null)[] | null }
  return readItems(events).map(record => ({ ...readEvent(record), imageId: record.images?.[0] ?? undefined }))
}

/**
 * Markdown is passed on only when the record marks it as decoded; otherwise it is empty and the
 * plain description stands alone.
 */
const readDetails = async (record: EventDetailsRecord): Promise<EventDetails> => ({
  ...readEvent(record),
  mainImage: await getRecordAddress(record.images?.[0]),
  markdown: record.markdownDecoded ? (record.markdown ?? '') : '',
  link: { url: record.link?.url ?? '', text: record.link?.text ?? '' },
})

/** The event, or the reason why this user can't see it; undefined after any other failure. */
export async function readEventDetails(
  answer: unknown,
  error: ApiError | undefined,
  siteId: string,
): Promise<EventDetailsResult | undefined> {
  // A refusal may carry its code in the body of the error, so that body is read in place of the
  // answer.
  const record = (error ? error.data : answer) as EventDetailsRecord | null | undefined
  const notFound = error?.status === 400
  // Without a status this is NaN >= 500, which is false; the error then ends as undefined below.
  const isServerError = Number(error?.status) >= 500
  // A code wins over the bare 403, so the page can name the reason. Server errors are excluded
  // first: a 500 with a code must stay a failure.
  const permissionDenied = !isServerError && (record?.error?.code || error?.status === 403)
  if (notFound || permissionDenied) return { notFound, permissionDenied, onDifferentSite: false }
  // Must follow the check for refusals, which have an error too. What is left here, such as a 404
  // or an empty answer, is a failure.
  if (error || !record) return undefined
  return {
    eventDetails: await readDetails(record),
    onDifferentSite: isOfOtherSite(readSiteIds(record.sites), siteId),
    notFound,
    permissionDenied,
  }
}

export const readPreferences = (answer: { preferences?: (EventPreference | null)[] | null } | null) =>
  readItems(answer?.preferences)
