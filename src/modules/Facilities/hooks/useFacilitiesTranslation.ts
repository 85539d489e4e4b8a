/*
 * Binds `useLabel` to this module, so callers pass just their key prefix.
 */
import { useLabel } from '@/helpers/hooks/useLabel'
import { moduleId } from '../config'

export const useFacilitiesTranslation = (keyPrefix: string) => useLabel({ moduleId, keyPrefix })
