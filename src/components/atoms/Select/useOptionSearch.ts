import { useMemo, useState } from 'react'
import type { SelectOption } from './selectOption'

const fold = (text: string) => text.normalize('NFD').replaceAll(/\p{M}/gu, '').toLowerCase()

/** Case and accents don't matter. */
const holdsText = ({ label }: SelectOption, typed: string) => fold(label).includes(fold(typed))

interface OptionSearch<Option> {
  options: Option[]
  selected: Option | undefined
  filterOption?: (option: Option, typed: string) => boolean
  onInputChange?: (typed: string) => void
}

/** The typed text of a select; while nothing is being typed, the field shows the selected option. */
export function useOptionSearch<Option extends SelectOption>({
  options,
  selected,
  filterOption = holdsText,
  onInputChange,
}: OptionSearch<Option>) {
  const [typed, setTyped] = useState<string>()

  const foundOptions = useMemo(
    () =>
      options
        .map((option, id) => ({ id, option }))
        .filter(({ option }) => !typed || filterOption(option, typed)),
    [options, typed, filterOption],
  )

  return {
    typed: typed ?? '',
    shownText: typed ?? selected?.label ?? '',
    foundOptions,
    type: (text: string) => {
      setTyped(text)
      onInputChange?.(text)
    },
    stopTyping: () => {
      if (typed === undefined) return
      setTyped(undefined)
      onInputChange?.('')
    },
  }
}
