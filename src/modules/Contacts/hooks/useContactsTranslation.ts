/*
 * Binds useLabel to this module's texts, so a component gives just its prefix.
 */
import { useLabel } from '@/helpers/hooks/useLabel'
import { moduleId } from '../config'

export const useContactsTranslation = (keyPrefix: string) => useLabel({ moduleId, keyPrefix })
