/*
 * Keeps the selected values of a group of cards and works out the next selection for each press,
 * in single or multiple choice. A press updates the state and reports the change to the caller.
 * The effect sends a forced choice through the same press, so the caller hears of it too.
 */
import { useEffect, useEffectEvent } from 'react'
import { useSyncedState } from '@/helpers/hooks/useSyncedState'

export interface CardChange {
  /** The pressed card, and whether the press selected it. */
  value: string
  isSelected: boolean
  allSelected: string[]
  prevValue?: string
}

interface CardSelection {
  values: string[]
  onlyValue: string | undefined
  isMultiple: boolean
  preventUnselect: boolean
  onChange?: (change: CardChange) => void
}

export function useCardSelection({
  values,
  onlyValue,
  isMultiple,
  preventUnselect,
  onChange,
}: CardSelection) {
  const [selected, setSelected] = useSyncedState(values)

  const press = (value: string) => {
    const wasSelected = selected.includes(value)
    // With "A" selected, pressing "A" gives an empty selection, or "A" again under
    // preventUnselect. Pressing another card replaces it.
    const single = wasSelected && !preventUnselect ? [] : [value]
    // New entries go to the end, so the order is that of the presses, not of the options.
    const multiple = wasSelected ? selected.filter(entry => entry !== value) : [...selected, value]
    const allSelected = isMultiple ? multiple : single
    setSelected(allSelected)
    onChange?.({ value, isSelected: !wasSelected, allSelected, prevValue: single[0] })
  }

  // If deselecting is not possible, a single option is selected from the start.
  const isEmpty = selected.length === 0 || (selected.length === 1 && selected[0] === '')
  const forcedValue = preventUnselect && isEmpty ? onlyValue : undefined
  const pressForced = useEffectEvent(press)
  // Once the value is selected, forcedValue turns undefined, so the press isn't repeated.
  useEffect(() => {
    if (forcedValue !== undefined) pressForced(forcedValue)
  }, [forcedValue])

  return { selected, press }
}
