/*
 * Picks the form control for a row and gives the different controls one way to report: the row's
 * id with its new state. Checkboxes and radios take the item's id as their own, which ties them to
 * the row's `<label>`.
 */
import { Checkbox } from '@/components/atoms/Checkbox/Checkbox'
import { Radio } from '@/components/atoms/Radio/Radio'
import { partId } from '@/helpers/partId'
import { QuantitySetter } from './QuantitySetter'
import { isQuantityProps, ListControlType, type ControlDetail, type ListItem } from './types'

interface ListControlProps {
  item: ListItem
  control: NonNullable<ListItem['control']>
  onChange: (id: string, detail: ControlDetail) => void
  testId: string | undefined
}

export function ListControl({ item, control, onChange, testId }: ListControlProps) {
  const { id, label, disabled } = item
  const { type, props } = control
  // Fits both `onClick` and `onChange`, as each passes the event first and the detail second.
  const report = (_event: unknown, detail: ControlDetail) => onChange(id, detail)

  // The type of `props` isn't bound to `type`, so this check on `min` is what narrows it for the
  // branches below.
  if (isQuantityProps(props))
    return (
      type === ListControlType.QUANTITY && (
        <QuantitySetter
          itemName={typeof label === 'string' ? label : undefined}
          {...props}
          onChange={report}
        />
      )
    )
  if (type === ListControlType.CHECKBOX)
    return (
      <Checkbox
        {...props}
        id={id}
        disabled={disabled}
        onClick={report}
        data-testid={partId(testId, 'checkbox')}
      />
    )
  if (type === ListControlType.RADIO) return <Radio {...props} id={id} disabled={disabled} onClick={report} />
  return null
}
