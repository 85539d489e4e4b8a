import { useMemo, useState } from 'react'
import type { SelectOption } from './selectOption'

const fold = (text: string) => text.normalize('NFD').replaceAll(/\p{M}/gu, '').toLowerCase()

/** Long lists are drawn piece by piece, as the user scrolls. */
const PIECE = 100

/** Case and accents don't matter. */
const holdsText = ({ label }: SelectOption, typed: string) => fold(label).includes(fold(typed))

/** The option that a typed text means: the only one found, or the only one that equals it. */
function findMeant<Option extends SelectOption>(found: { option: Option }[], typed = '') {
  const offered = found.map(({ option }) => option).filter(({ disabled }) => !disabled)
  const equal = offered.filter(({ label }) => fold(label).trim() === fold(typed).trim())
  const [meant, another] = offered.length === 1 ? offered : equal
  return another ? undefined : meant
}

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
  const [shownCount, setShownCount] = useState(PIECE)

  const foundOptions = useMemo(
    () =>
      options
        .map((option, id) => ({ id, option }))
        .filter(({ option }) => !typed || filterOption(option, typed)),
    [options, typed, filterOption],
  )

  return {
    typed: typed ?? '',
    findMeant: () => findMeant(foundOptions, typed),
    shownText: typed ?? selected?.label ?? '',
    foundOptions: useMemo(() => foundOptions.slice(0, shownCount), [foundOptions, shownCount]),
    showMore: shownCount < foundOptions.length ? () => setShownCount(count => count + PIECE) : undefined,
    type: (text: string) => {
      setTyped(text)
      setShownCount(PIECE)
      onInputChange?.(text)
    },
    stopTyping: () => {
      if (typed === undefined) return
      setTyped(undefined)
      onInputChange?.('')
    },
  }
}
