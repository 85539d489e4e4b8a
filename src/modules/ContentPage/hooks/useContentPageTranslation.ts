/*
 * Ties the label hook to this module, so callers pass only a key prefix.
 */
import { useLabel } from '@/helpers/hooks/useLabel'
import { moduleId } from '../config'

export const useContentPageTranslation = (keyPrefix: string) => useLabel({ moduleId, keyPrefix })
