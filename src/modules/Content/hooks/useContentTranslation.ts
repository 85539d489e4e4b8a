/*
 * Binds the label hook to this module, so callers give only a key prefix.
 */
import { useLabel } from '@/helpers/hooks/useLabel'
import { moduleId } from '../config'

export const useContentTranslation = (keyPrefix: string) => useLabel({ moduleId, keyPrefix })
