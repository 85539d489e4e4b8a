/*
 * Gives the label function for one section of the module's translations.
 */
import { useLabel } from '@/helpers/hooks/useLabel'
import { moduleId } from '../config'

export const useServiceRequestLightTranslation = (keyPrefix: string) => useLabel({ moduleId, keyPrefix })
