import { isQuantityProps, ListControlType, type ControlDetail, type ListItem } from './types'

function isChecked({ control }: ListItem) {
  return Boolean(
    control && !isQuantityProps(control.props) && 'checked' in control.props && control.props.checked,
  )
}

/** The selected rows after a change. The state of the other rows comes from their own props. */
export function getSelection(items: ListItem[], changed: ListItem, detail: ControlDetail): ListItem[] {
  switch (changed.control?.type) {
    case ListControlType.RADIO:
      return [changed]
    case ListControlType.CHECKBOX:
      return items.filter(item => (item === changed ? detail.checked : isChecked(item)))
    case ListControlType.QUANTITY:
      return items
        .map(item => ({ ...item, quantity: (item === changed ? detail.quantity : item.quantity) ?? 0 }))
        .filter(({ quantity }) => quantity > 0)
    default:
      return items
  }
}
