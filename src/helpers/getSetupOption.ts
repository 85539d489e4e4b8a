import type { SetupOption } from '@/modules/Core/types/coreState'

export const isNamedLike = (option: SetupOption, name: string) =>
  option.name?.toLowerCase() === name.toLowerCase()

/** An option is active unless its value is "false" or null, even without any value. */
export function getSetupOption(name: string, setupOptions?: SetupOption[] | null) {
  const option = setupOptions?.find(each => isNamedLike(each, name))
  return {
    isActive: option !== undefined && option.value !== 'false' && option.value !== null,
    value: option?.value,
    option,
  }
}
