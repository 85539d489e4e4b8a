/*
 * Binds the label hook to this module, so that callers pass only the key prefix.
 */
import { useLabel } from '@/helpers/hooks/useLabel'
import { moduleId } from '../config'

export const useOrderTranslation = (keyPrefix: string) => useLabel({ moduleId, keyPrefix })
