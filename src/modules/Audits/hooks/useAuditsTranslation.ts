/*
 * Binds the label hook to this module, so callers pass only a key prefix.
 */
import { useLabel } from '@/helpers/hooks/useLabel'
import { moduleId } from '../config'

export const useAuditsTranslation = (keyPrefix: string) => useLabel({ moduleId, keyPrefix })
