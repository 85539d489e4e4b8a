import { useMemo, useState } from 'react'
import type { SelectOption } from './selectOption'

const fold = (text: string) => text.normalize('NFD').replaceAll(/\p{M}/gu, '').toLowerCase()

/** Long lists are rendered in batches, as the user scrolls. */
const BATCH_SIZE = 100

/** Ignores case and accents. */
const containsText = ({ label }: SelectOption, typed: string) => fold(label).includes(fold(typed))

/** The option that Enter selects: the only one found, or else the only one whose label is the typed text. */
function findMatch<Option extends SelectOption>(found: { option: Option }[], typed = '') {
  const offered = found.map(({ option }) => option).filter(({ disabled }) => !disabled)
  const equal = offered.filter(({ label }) => fold(label).trim() === fold(typed).trim())
  const [match, another] = offered.length === 1 ? offered : equal
  return another ? undefined : match
}

interface OptionSearch<Option> {
  options: Option[]
  selected: Option | undefined
  filterOption?: (option: Option, typed: string) => boolean
  onInputChange?: (typed: string) => void
}

/**
 * The search of a select. `shownText` is the typed text, or the label of the selected option while nothing is typed.
 */
export function useOptionSearch<Option extends SelectOption>({
  options,
  selected,
  filterOption = containsText,
  onInputChange,
}: OptionSearch<Option>) {
  const [typed, setTyped] = useState<string>()
  const [shownCount, setShownCount] = useState(BATCH_SIZE)

  const foundOptions = useMemo(
    () =>
      options
        .map((option, id) => ({ id, option }))
        .filter(({ option }) => !typed || filterOption(option, typed)),
    [options, typed, filterOption],
  )

  return {
    typed: typed ?? '',
    findMatch: () => findMatch(foundOptions, typed),
    shownText: typed ?? selected?.label ?? '',
    foundOptions: useMemo(() => foundOptions.slice(0, shownCount), [foundOptions, shownCount]),
    showMore: shownCount < foundOptions.length ? () => setShownCount(count => count + BATCH_SIZE) : undefined,
    type: (text: string) => {
      setTyped(text)
      setShownCount(BATCH_SIZE)
      onInputChange?.(text)
    },
    stopTyping: () => {
      if (typed === undefined) return
      setTyped(undefined)
      onInputChange?.('')
    },
  }
}
