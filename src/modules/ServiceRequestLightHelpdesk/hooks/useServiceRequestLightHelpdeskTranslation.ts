/*
 * Binds `useLabel` to this module, so components give only their prefix.
 */
import { useLabel } from '@/helpers/hooks/useLabel'
import { moduleId } from '../config'

export const useServiceRequestLightHelpdeskTranslation = (keyPrefix: string) =>
  useLabel({ moduleId, keyPrefix })
