import { pianoAnalytics } from 'piano-analytics-js'
import { PIANO_COLLECTION_DOMAIN, PIANO_SITE_ID } from '@/config/settings'
import { redact } from './redact'

export type Properties = Record<string, unknown>

interface PreparedEvents {
  build: { data: unknown }
}

pianoAnalytics.setConfigurations({
  site: Number(PIANO_SITE_ID),
  collectDomain: PIANO_COLLECTION_DOMAIN,
  campaignPrefix: ['at_', 'utm_'],
})

export const setProperties = (properties: Properties) =>
  pianoAnalytics.setProperties(properties, { persistent: true })

/** The library adds URLs itself, so the complete event is redacted right before it is sent. */
export const sendEvent = (name: string, data: Properties) =>
  pianoAnalytics.sendEvent(name, data, {
    onBeforeSend(_client: unknown, events: PreparedEvents, next: () => void) {
      events.build.data = redact(events.build.data)
      next()
    },
  })
