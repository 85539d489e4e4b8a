import { readFileSync } from 'node:fs'

/** What the app says in each language when iOS asks for a permission. */
const REASONS = JSON.parse(readFileSync('scripts/phone/reasons.json', 'utf8'))

/** iOS ends an app that uses what it gives no reason for, and the store checks all that a plugin could use. */
const PERMISSIONS = {
  NSCameraUsageDescription: 'camera',
  NSMicrophoneUsageDescription: 'microphone',
  NSPhotoLibraryUsageDescription: 'photos',
  NSPhotoLibraryAddUsageDescription: 'photos',
  NSLocationWhenInUseUsageDescription: 'location',
  NSLocationAlwaysAndWhenInUseUsageDescription: 'location',
  NSCalendarsUsageDescription: 'calendar',
  NSCalendarsWriteOnlyAccessUsageDescription: 'calendar',
  NSCalendarsFullAccessUsageDescription: 'calendar',
  NSRemindersUsageDescription: 'calendar',
  NSRemindersFullAccessUsageDescription: 'calendar',
  NSUserTrackingUsageDescription: 'tracking',
}

const mapValues = (object, change) =>
  Object.fromEntries(Object.entries(object).map(([name, value]) => [name, change(value)]))

export const LANGUAGES = Object.keys(REASONS)

/** The members of the `Info.plist`. */
export const ENGLISH_REASONS = mapValues(PERMISSIONS, reason => REASONS.en[reason])

/** A string catalogue of Xcode with the reasons in all languages. */
export const createCatalogue = () => ({
  version: '1.0',
  sourceLanguage: 'en',
  strings: mapValues(PERMISSIONS, reason => ({
    extractionState: 'manual',
    localizations: mapValues(REASONS, texts => ({
      stringUnit: { state: 'translated', value: texts[reason] },
    })),
  })),
})
