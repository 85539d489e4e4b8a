/*
 * Binds useLabel to this module's texts; the caller names the section.
 */
import { useLabel } from '@/helpers/hooks/useLabel'
import { moduleId } from '../config'

export const useSurveyTranslation = (keyPrefix: string) => useLabel({ moduleId, keyPrefix })
