/*
 * Keeps the last push registration in local storage as JSON, under one key, so that each save
 * replaces the record before it. The record survives a reload until it is deleted.
 */
import type { ApiError } from '@/api/types'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'

const { PUSH_NOTIFICATION_REGISTRATION_DATA } = LOCAL_STORAGE_KEYS

export interface PushRegistrationRequest {
  appId: string
  installationId: string
  platform: string
  pushChannel: string
}

interface RegistrationResult extends PushRegistrationRequest {
  isSuccess: boolean
  error?: ApiError
}

export interface PushRegistrationRecord {
  data: RegistrationResult
  /**
   * The time of saving, as an ISO string in UTC.
   */
  at: string
}

/** Stores the outcome of the last push registration, which `VersionInfo` can show. */
export function savePushNotificationRegistrationData(data: RegistrationResult) {
  const record: PushRegistrationRecord = { data, at: new Date().toISOString() }
  localStorage.setItem(PUSH_NOTIFICATION_REGISTRATION_DATA, JSON.stringify(record))
}

export const deletePushNotificationRegistrationData = () =>
  localStorage.removeItem(PUSH_NOTIFICATION_REGISTRATION_DATA)

export function getPushNotificationRegistrationData() {
  const stored = localStorage.getItem(PUSH_NOTIFICATION_REGISTRATION_DATA)
  // Without a record, `getItem` gives null, which callers receive as undefined. The cast checks
  // nothing at run time.
  return stored ? (JSON.parse(stored) as PushRegistrationRecord) : undefined
}
