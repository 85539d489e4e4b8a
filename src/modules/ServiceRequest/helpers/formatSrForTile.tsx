/*
 * Reduces a service request to what a tile shows: its id, a readable title, the time it was made
 * and a status badge.
 */
import type { ReactNode } from 'react'
import { decodeCharacterReferences } from '@/helpers/decodeCharacterReferences'
import { formatReceivedTime } from '@/helpers/formatMoment'
import type { Label } from '@/helpers/hooks/useLabel'
import { RequestStatus } from '../components/Status/RequestStatus'
import type { ServiceRequestItem } from '../types/serviceRequest'

export interface RequestTile {
  id: string
  title: string
  /** When the request was made. */
  description: string
  /** The badge of its status. */
  addendum: ReactNode
}

/**
 * Only `displayTitle` is decoded, because it carries character references, also in local requests;
 * `title` is used as it stands. An empty `displayTitle` falls back to `title` too.
 */
export const formatSrForTile = (
  { id, title, displayTitle, createdOn, currentStatus }: ServiceRequestItem,
  label: Label,
  languageCode?: string,
): RequestTile => ({
  id,
  title: displayTitle ? decodeCharacterReferences(displayTitle) : title,
  description: formatReceivedTime(createdOn, languageCode),
  addendum: <RequestStatus currentStatus={currentStatus} label={label} />,
})
