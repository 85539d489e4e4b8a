/*
 * Gives components labels from this module, under the given key prefix.
 */
import { useLabel } from '@/helpers/hooks/useLabel'
import { moduleId } from '../config'

export const useEventTranslation = (keyPrefix: string) => useLabel({ moduleId, keyPrefix })
