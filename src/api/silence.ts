import { SECOND } from '@/config/constants'
import { inTime } from '@/helpers/misc/wait'

declare global {
  /** The time of the oldest request since the gateway's last response. The prefetch script sets it, too. */
  var unansweredSince: number | undefined
}

export const noteRequest = () => void (globalThis.unansweredSince ??= performance.now())
export const noteResponse = () => void (globalThis.unansweredSince = undefined)

/** How long the client waits for the gateway before it shows stored data. */
const PATIENCE = SECOND / 2

const getSilence = () => performance.now() - (globalThis.unansweredSince ?? performance.now())

/** A request that failed or was aborted before that time was up doesn't count as silence. */
export function noteFailure() {
  if (getSilence() < PATIENCE) noteResponse()
}

/** The rest of the client's patience; 0 if the gateway has not responded for as long already. */
const getPatience = () => Math.max(PATIENCE - getSilence(), 0)

/** Whether the response arrives before the client goes on with stored data. */
export const arrivesInTime = (response: Promise<unknown>, patience = getPatience()) =>
  inTime(
    response.then(() => true),
    patience,
  )
