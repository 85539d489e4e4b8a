/*
 * Renders items as rows and turns a change in one row's control into a selection for the whole
 * list. A row reports its id and new state; the list finds the item and works out the selection
 * from that and the props of the others. It keeps no state, so the caller must pass updated items
 * for a choice to last.
 */
import type { HTMLAttributes } from 'react'
import { classNames } from '@/helpers/classNames'
import { getItemKeys } from '@/helpers/getItemKeys'
import { partId } from '@/helpers/partId'
import styles from './List.module.css'
import { ListRow } from './ListRow'
import { getSelection } from './selection'
import { ListControlType, type ControlDetail, type ListItem } from './types'

interface ListProps extends Omit<HTMLAttributes<HTMLUListElement>, 'onChange'> {
  items: ListItem[]
  /** Called with the selected rows and the id of the one that changed. */
  onChange?: (selection: ListItem[], changedId: string) => void
  twoColumn?: boolean
  'data-testid'?: string
}

/**
 * Quantities are missing here because they are no single group of choices; such a list keeps its
 * native role.
 */
const ROLES: Partial<Record<ListControlType, string>> = {
  [ListControlType.CHECKBOX]: 'group',
  [ListControlType.RADIO]: 'radiogroup',
}

/** A list of texts, links, buttons or form controls. */
export function List(props: ListProps) {
  const { items, onChange, twoColumn = false, className, 'data-testid': testId, ...attributes } = props
  // The first item decides for the whole list, so the rows should share one type of control.
  const controlType = items[0]?.control?.type
  const role = controlType && ROLES[controlType]

  const shownItems = items.filter(({ hide }) => !hide)
  const keys = getItemKeys(shownItems)

  const handleChange = (id: string, detail: ControlDetail) => {
    // Searches all items, not just the shown ones, so a hidden row that is ticked stays part of
    // the selection.
    const changed = items.find(item => item.id === id)
    if (changed) onChange?.(getSelection(items, changed, detail), id)
  }

  return (
    <div className={classNames(styles.container, className)}>
      <ul
        role={role}
        {...attributes}
        className={classNames(styles.list, twoColumn && styles.twoColumn)}
        data-testid={testId}
      >
        {shownItems.map((item, index) => (
          <ListRow
            key={keys[index]}
            item={item}
            role={role && 'presentation'}
            onChange={handleChange}
            testId={partId(testId, `${item['data-testid'] ?? item.id}-list-item`)}
          />
        ))}
      </ul>
    </div>
  )
}
