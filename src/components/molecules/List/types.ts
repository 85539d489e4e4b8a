import type { ComponentProps, ComponentType, HTMLAttributes, MouseEvent, ReactNode } from 'react'
import type { DrawingProps } from '@/assets/drawing'
import type { Checkbox } from '@/components/atoms/Checkbox/Checkbox'
import type { Radio } from '@/components/atoms/Radio/Radio'
import type { InputType } from '@/config/constants'
import type { QuantitySetterProps } from './QuantitySetter'

export const ListControlType = { CHECKBOX: 'checkbox', RADIO: 'radio', QUANTITY: 'quantity' } as const
export type ListControlType = (typeof ListControlType)[keyof typeof ListControlType]

type QuantityControlProps = QuantitySetterProps & { min: number }
export type ListControlProps =
  ComponentProps<typeof Checkbox> | ComponentProps<typeof Radio> | QuantityControlProps

export const isQuantityProps = (props: ListControlProps): props is QuantityControlProps => 'min' in props

/** The new state of a row's control. */
export interface ControlDetail {
  checked?: boolean
  quantity?: number
}

export interface ListItemIcon {
  icon: ComponentType<DrawingProps>
  afterLabel?: boolean
  /** Shows the icon at the end of the row, if that has an `action`. */
  endIcon?: boolean
}

export interface ListItemEdit {
  inputType?: InputType
  validate?: (text: string) => boolean
  handleSubmit: (text?: string) => void
  /** Turns the dialog into a confirmation without an input. */
  message?: ReactNode
  confirmButtonLabel?: string
  cancelButtonLabel?: string
  autocomplete?: string
}

/** A row. HTML attributes other than these go to its label. */
export interface ListItem extends Omit<HTMLAttributes<HTMLElement>, 'id'> {
  id: string
  /** Heading of the edit dialog and name of its input. */
  name?: string
  label?: ReactNode
  secondaryLabel?: ReactNode
  value?: ReactNode
  control?: { type: ListControlType; props: ListControlProps }
  quantity?: number
  icons?: ListItemIcon[]
  disabled?: boolean
  path?: string
  externalPath?: string
  action?: (event: MouseEvent<HTMLElement>) => void
  edit?: ListItemEdit
  /** Shows the value below the label. */
  wrapLine?: boolean
  labelClassName?: string
  valueClassName?: string
  hide?: boolean
  'data-testid'?: string
}
