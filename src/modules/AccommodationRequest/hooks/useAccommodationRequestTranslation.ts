/*
 * Binds `useLabel` to this module, so that callers pass only their key prefix.
 */
import { useLabel } from '@/helpers/hooks/useLabel'
import { moduleId } from '../config'

export const useAccommodationRequestTranslation = (keyPrefix: string) => useLabel({ moduleId, keyPrefix })
