/*
 * Turns the value a caller holds, either an option or just its value, into the selected option for
 * SelectControl, which does the rest. The list opens on focus unless the caller overrides
 * openMenuOnFocus, as the props are spread after it.
 */
import type { ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './Select.module.css'
import { SelectControl, type SelectControlProps } from './SelectControl'
import { findSelectedOption, type SelectOption, type SelectValue } from './selectOption'

export type { SelectOption } from './selectOption'

interface SelectProps<Option extends SelectOption> extends SelectControlProps<Option> {
  value?: SelectValue<Option>
  /** A line below the select. */
  message?: ReactNode
  className?: string
}

export const Select = <Option extends SelectOption>({ value, className, ...props }: SelectProps<Option>) => (
  <SelectControl
    openMenuOnFocus
    {...props}
    className={classNames(styles.select, className)}
    selected={findSelectedOption(props.options, value)}
  />
)
