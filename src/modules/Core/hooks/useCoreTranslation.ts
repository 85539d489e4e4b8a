/*
 * Binds the label hook to this module, so that callers pass only a key prefix.
 */
import { useLabel } from '@/helpers/hooks/useLabel'
import { moduleId } from '../config'

export const useCoreTranslation = (keyPrefix: string) => useLabel({ moduleId, keyPrefix })
