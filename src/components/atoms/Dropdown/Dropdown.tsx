/*
 * Joins a button, styled with the shared button classes, to a list of options. Options are
 * identified inside by their index in `options`, while the caller deals in values and option
 * objects. A given `value` is looked up to find the index to show, and a picked index is turned
 * back into its option for `onChange`. The choice itself is not stored here, so the caller has to
 * pass the new `value` back.
 */
import type { ReactNode } from 'react'
import { Button } from 'react-aria-components/Button'
import { Select, SelectValue } from 'react-aria-components/Select'
import { ChevronDown24Icon } from '@/assets/icons/legacy/ChevronDown24Icon'
import { ChevronUp24Icon } from '@/assets/icons/line/ChevronUp24Icon'
import { ButtonLook } from '@/components/atoms/Button/buttonTables'
import buttonStyles from '@/components/atoms/Button/Button.module.css'
import { OptionList } from '@/components/atoms/Select/OptionList'
import type { SelectOption } from '@/components/atoms/Select/selectOption'
import { classNames } from '@/helpers/classNames'
import styles from './Dropdown.module.css'

export interface DropdownOption extends SelectOption {
  /** Shown instead of `label` in a dropdown with `hasCustomLabel`. */
  customLabel?: ReactNode
}

/**
 * The type parameter lets `onChange` hand back the caller's own option type, with its extra
 * fields.
 */
interface DropdownProps<Option extends DropdownOption> {
  options: Option[]
  value?: Option['value']
  onChange?: (option: Option) => void
  id?: string
  /** The accessible name. */
  labelText?: string
  buttonLook?: ButtonLook
  isDisabled?: boolean
  hasCustomLabel?: boolean
  /**
   * Opens the list above the button and turns the chevron to match.
   */
  openUp?: boolean
  className?: string
  'data-testid'?: string
}

/** A select that looks like a button. */
export function Dropdown<Option extends DropdownOption>({
  options,
  value,
  onChange,
  id,
  labelText,
  buttonLook = ButtonLook.PRIMARY,
  isDisabled,
  hasCustomLabel,
  openUp = false,
  className,
  'data-testid': testId = 'dropdown-input',
}: DropdownProps<Option>) {
  // An unknown or absent `value` gives -1, so `selected` is undefined, the button stays empty and
  // the key is null, which keeps the select controlled with nothing chosen. If two options share a
  // value, the first is shown.
  const selectedIndex = options.findIndex(option => option.value === value)
  const selected = options[selectedIndex]
  // Used for both the button and the list, so they look alike. An option without `customLabel`
  // falls back to `label`.
  const draw = (option: Option) => (hasCustomLabel && option.customLabel) || option.label
  const Chevron = openUp ? ChevronUp24Icon : ChevronDown24Icon

  return (
    <Select
      id={id}
      aria-label={labelText}
      className={classNames(styles.dropdown, className)}
      selectedKey={selected ? selectedIndex : null}
      onSelectionChange={key => {
        // Keys are indexes, so the type is tested rather than the truth of the key: 0 is the first
        // option. A null key is ignored.
        const option = typeof key === 'number' && options[key]
        if (option) onChange?.(option)
      }}
      isDisabled={isDisabled}
      data-testid={testId}
    >
      <Button
        className={classNames(
          buttonStyles.button,
          buttonStyles[buttonLook],
          buttonStyles.small,
          isDisabled && buttonStyles.disabled,
          styles.control,
        )}
      >
        <SelectValue className={styles.value}>{() => <span>{selected && draw(selected)}</span>}</SelectValue>
        <Chevron role="presentation" width={20} height={20} className={styles.chevron} />
      </Button>
      <OptionList
        options={options.map((option, id) => ({ id, option }))}
        renderOption={draw}
        placement={openUp ? 'top start' : 'bottom start'}
      />
    </Select>
  )
}
