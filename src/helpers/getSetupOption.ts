import type { SetupOption } from '@/modules/Core/types/coreState'

export const isNamedLike = (option: SetupOption, name: string) =>
  option.name?.toLowerCase() === name.toLowerCase()

/** An option counts as active unless its value says "false" or is null, also when it has no value at all. */
export function getSetupOption(name: string, setupOptions?: SetupOption[] | null) {
  const option = setupOptions?.find(each => isNamedLike(each, name))
  return {
    isActive: option !== undefined && option.value !== 'false' && option.value !== null,
    value: option?.value,
    option,
  }
}
