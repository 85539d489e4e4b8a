/*
 * Builds the one-line heading that the details and comment pages share: reference number, then
 * arrival.
 */
import { formatMoment } from '@/helpers/formatMoment'
import type { Label } from '@/helpers/hooks/useLabel'
import type { AccommodationRequestDetails } from '../types/accommodationRequest'

/**
 * Uses the caller's `label`, so "Ref: Arrival" must exist in the translations of each caller.
 */
export const getRequestHeading = (
  { referenceNumber, arrivalDateTime }: AccommodationRequestDetails,
  label: Label,
  languageCode: string,
) => `${referenceNumber} • ${label('Ref: Arrival')}: ${formatMoment(arrivalDateTime, languageCode)}`
