/*
 * Finds a service in the store by its exact name and picks its setup options by theirs. The list
 * has at least one element, so useSetupOption can take the first without a check; it throws if
 * several options match.
 */
import { useMemo } from 'react'
import type { SetupOption } from '@/modules/Core/types/coreState'
import { useAppSelector } from '@/store/hooks'
import { isNamedLike } from '../getSetupOption'

export interface SetupOptionState {
  isActive: boolean
  value: string | null
  setupOption?: SetupOption
}

/**
 * Takes the place of an empty list. As a constant, it stays the same reference when the service
 * changes.
 */
const ABSENT: SetupOptionState[] = [{ isActive: false, value: null }]

/** All options with this name, regardless of case. They are active if they have any value, even "false". */
export function useSetupOptions(name: string, serviceName: string) {
  const service = useAppSelector(state => state.Core.services?.list.find(each => each.name === serviceName))
  return useMemo(() => {
    const options = service?.setupOptions?.filter(option => isNamedLike(option, name)) ?? []
    if (options.length === 0) return ABSENT
    // An empty text counts as no value: "" gives isActive false and value null.
    return options.map((setupOption): SetupOptionState => ({
      isActive: Boolean(setupOption.value),
      value: setupOption.value || null,
      setupOption,
    }))
  }, [service, name])
}

export function useSetupOption(name: string, serviceName: string) {
  const [option, ...others] = useSetupOptions(name, serviceName)
  if (others.length > 0) throw new Error('useSetupOption: Multiple setup options found')
  return option!
}
