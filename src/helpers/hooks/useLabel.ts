import { useEffect, useMemo, useSyncExternalStore } from 'react'
import { createLabel } from '@/languages/createLabel'
import { i18n } from '@/languages/i18n'
import { DEFAULT_NAMESPACE } from '@/languages/loadCatalogue'

export type { Label, LabelOptions } from '@/languages/createLabel'

interface LabelScope {
  /** The module whose texts are used, before the shared ones. */
  moduleId?: string
  /** The group of texts to search first: the component's name, or the path of its source file. */
  keyPrefix?: string
}

/** Returns the function that looks up texts in the user's language. */
export function useLabel({ moduleId = DEFAULT_NAMESPACE, keyPrefix }: LabelScope = {}) {
  const texts = useSyncExternalStore(i18n.subscribe, i18n.getTexts)
  useEffect(() => void i18n.loadNamespace(moduleId), [moduleId])
  return useMemo(() => createLabel(texts, moduleId, keyPrefix), [texts, moduleId, keyPrefix])
}
