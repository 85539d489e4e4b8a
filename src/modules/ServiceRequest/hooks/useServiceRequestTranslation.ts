/*
 * Binds the label lookup to this module's id; callers add the key prefix.
 */
import { useLabel } from '@/helpers/hooks/useLabel'
import { moduleId } from '../config'

export const useServiceRequestTranslation = (keyPrefix: string) => useLabel({ moduleId, keyPrefix })
