/*
 * Binds useLabel to this module's texts under a key prefix.
 */
import { useLabel } from '@/helpers/hooks/useLabel'
import { moduleId } from '../config'

export const useSiteTranslation = (keyPrefix: string) => useLabel({ moduleId, keyPrefix })
