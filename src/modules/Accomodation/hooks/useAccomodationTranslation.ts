/*
 * Binds the label hook to this module's texts.
 */
import { useLabel } from '@/helpers/hooks/useLabel'
import { moduleId } from '../config'

export const useAccomodationTranslation = (keyPrefix: string) => useLabel({ moduleId, keyPrefix })
