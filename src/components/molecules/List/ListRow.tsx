/*
 * Renders one row by wrapping its text and control in a frame that fits what the item does: a
 * link, a button or a plain block. The item's fields alone decide the frame, and the first match
 * wins. Rows that can be edited also hold the open state of their own dialog.
 */
import { isValidElement, useState, type ReactNode } from 'react'
import { ChevronRightIcon } from '@/assets/icons/legacy/ChevronRightIcon'
import { EditOnIcon } from '@/assets/icons/legacy/EditOnIcon'
import { ExternalLinkIcon } from '@/assets/icons/legacy/ExternalLinkIcon'
import { Link } from '@/components/atoms/Link/Link'
import { classNames } from '@/helpers/classNames'
import { partId } from '@/helpers/partId'
import styles from './List.module.css'
import { ListControl } from './ListControl'
import { ListEditAlert } from './ListEditAlert'
import { ListRowText, ListRowValue } from './ListRowText'
import type { ControlDetail, ListItem } from './types'

interface ListRowProps {
  item: ListItem
  role: string | undefined
  onChange: (id: string, detail: ControlDetail) => void
  testId: string | undefined
}

export function ListRow({ item, role, onChange, testId }: ListRowProps) {
  const { path, externalPath, value, wrapLine } = item
  // Used in the row's test id, and to tell whether the row is a link. It tests `path` before
  // `externalPath`, in the same order as the frame.
  const kind = path ? 'path' : externalPath ? 'external-path' : 'non-link'
  // It may hold controls, which have no place in a link.
  const isValueApart = kind !== 'non-link' && wrapLine && isValidElement(value)

  // A wrapped element value on a link row is rendered after the frame, so the text inside gets a
  // copy of the item without it; otherwise it would appear twice. A plain string such as "open"
  // stays inside the link.
  return (
    <li role={role} className={classNames(styles.row, item.className)} data-testid={partId(testId, kind)}>
      <RowFrame item={item} testId={testId}>
        <ListRowText item={isValueApart ? { ...item, value: undefined } : item} testId={testId} />
        {item.control && (
          <ListControl item={item} control={item.control} onChange={onChange} testId={testId} />
        )}
      </RowFrame>
      {isValueApart && <ListRowValue item={item} testId={testId} />}
    </li>
  )
}

interface RowFrameProps {
  item: ListItem
  testId: string | undefined
  children: ReactNode
}

/** Makes the row a link or button if the item has a target or action, with the matching icon at its end. */
function RowFrame({ item, testId, children }: RowFrameProps) {
  const { path, externalPath, action, edit, icons = [], disabled } = item
  // The order of these checks sets the priority: `path`, `externalPath`, `action`, then `edit`. An
  // item with both a path and an action becomes a link, and its action is never attached.
  if (path)
    return (
      <Link to={path} className={styles.pressable} data-testid={partId(testId, 'path')}>
        {children}
        <ChevronRightIcon aria-hidden data-testid={partId(testId, 'chevron')} />
      </Link>
    )
  if (externalPath)
    return (
      <Link to={externalPath} className={styles.pressable} data-testid={partId(testId, 'external-path')}>
        {children}
        <ExternalLinkIcon aria-hidden data-testid={partId(testId, 'external-link-icon')} />
      </Link>
    )
  if (action) {
    // The row's text leaves these icons out, so they appear only here. If there are none, the edit
    // icon takes their place: an action row always ends with some icon.
    const endIcons = icons.filter(({ endIcon }) => endIcon)
    return (
      <button
        type="button"
        className={styles.pressable}
        aria-disabled={disabled}
        data-testid={partId(testId, 'button')}
        onClick={action}
      >
        {children}
        <span className={styles.icons} data-testid={partId(testId, 'actions')}>
          {endIcons.map(({ icon: Icon }, index) => (
            <Icon key={index} aria-hidden data-testid={partId(testId, 'actions-icon')} />
          ))}
          {endIcons.length === 0 && <EditOnIcon aria-hidden />}
        </span>
      </button>
    )
  }
  if (edit)
    return (
      <EditableRow item={item} edit={edit} testId={testId}>
        {children}
      </EditableRow>
    )
  // Rows that only tell something, and those with just a control, need no pressable element around
  // them.
  return <div className={styles.plain}>{children}</div>
}

/**
 * A component of its own, so that the open state exists only for rows that can be edited.
 */
function EditableRow({
  item,
  edit,
  testId,
  children,
}: RowFrameProps & { edit: NonNullable<ListItem['edit']> }) {
  const [isOpen, setIsOpen] = useState(false)
  // The dialog stands beside the button and not within it. Inside, a press in the dialog would
  // bubble up to the button's `onClick` and open it again.
  return (
    <>
      <button type="button" className={styles.pressable} onClick={() => setIsOpen(true)}>
        {children}
        <EditOnIcon aria-hidden data-testid={partId(testId, 'edit-icon')} />
      </button>
      <ListEditAlert item={item} edit={edit} isOpen={isOpen} onDismiss={() => setIsOpen(false)} />
    </>
  )
}
