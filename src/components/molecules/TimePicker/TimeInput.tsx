/*
 * Renders one part of a time as a text field between two step buttons. It keeps no state: the
 * parent supplies the text and handles typing, focus, blur and both buttons, so it alone decides
 * which values are valid.
 */
import type { Ref } from 'react'
import { ChevronDown24Icon } from '@/assets/icons/legacy/ChevronDown24Icon'
import { ChevronUp24Icon } from '@/assets/icons/line/ChevronUp24Icon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Size } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'
import { partId } from '@/helpers/partId'
import styles from './TimeInput.module.css'

interface TimeInputProps {
  unit: 'hours' | 'minutes'
  value: string
  /**
   * `min` and `max` only disable the buttons at the bounds. Typed numbers are passed on unchecked.
   */
  min: number
  max: number
  onChange: (text: string) => void
  onFocus: () => void
  onBlur: () => void
  onMore: () => void
  onLess: () => void
  label: Label
  id?: string
  inputRef?: Ref<HTMLInputElement>
  'data-testid'?: string
}

/**
 * Hours have a label for each button, whereas the names for minutes are built from the field's own
 * label, such as "Minutes +".
 */
function namesOf(unit: TimeInputProps['unit'], label: Label) {
  if (unit === 'hours')
    return { field: label('Hours'), more: label('Increase hours'), less: label('Decrease hours') }
  const field = label('Minutes')
  return { field, more: `${field} +`, less: `${field} −` }
}

/** A field for two digits, with buttons to increase and decrease it. */
export function TimeInput({
  unit,
  value,
  min,
  max,
  onChange,
  onFocus,
  onBlur,
  onMore,
  onLess,
  label,
  id,
  inputRef,
  'data-testid': testId = 'time-input',
}: TimeInputProps) {
  const names = namesOf(unit, label)
  // The text is compared as a number, so "09" is at the bound 9. The check for an empty field is
  // needed because `Number('')` is 0, which would disable the button at a bound of 0.
  const isAt = (bound: number) => value !== '' && Number(value) === bound
  return (
    <div className={styles.input}>
      <Button
        look={ButtonLook.TERTIARY}
        size={Size.SMALL}
        affix={ChevronUp24Icon}
        aria-label={names.more}
        disabled={isAt(max)}
        onClick={onMore}
        data-testid={partId(testId, 'more')}
      />
      <input
        ref={inputRef}
        id={id}
        type="text"
        inputMode="numeric"
        pattern="[0-9]*"
        maxLength={2}
        autoComplete="off"
        aria-label={names.field}
        value={value}
        onChange={event => onChange(event.target.value)}
        onFocus={onFocus}
        onBlur={onBlur}
        data-testid={testId}
      />
      <Button
        look={ButtonLook.TERTIARY}
        size={Size.SMALL}
        affix={ChevronDown24Icon}
        aria-label={names.less}
        disabled={isAt(min)}
        onClick={onLess}
        data-testid={partId(testId, 'less')}
      />
    </div>
  )
}
