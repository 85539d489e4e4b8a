/*
 * Binds the shared label hook to this module's id.
 */
import { useLabel } from '@/helpers/hooks/useLabel'
import { moduleId } from '../config'

export const useMenusTranslation = (keyPrefix: string) => useLabel({ moduleId, keyPrefix })
