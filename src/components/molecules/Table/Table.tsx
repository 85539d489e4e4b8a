/* oxlint-disable jsx-a11y/no-redundant-roles, jsx-a11y/no-noninteractive-element-to-interactive-role,
   jsx-a11y/no-interactive-element-to-noninteractive-role -- in narrow windows the rows and cells are blocks, for
   which browsers drop the roles of table elements */
import {
  type KeyboardEvent,
  memo,
  type MouseEvent,
  type ReactNode,
  type SyntheticEvent,
  useState,
} from 'react'
import { Skeleton } from '@/components/atoms/Skeleton/Skeleton'
import { InfoMessage } from '@/components/molecules/InfoMessage/InfoMessage'
import { isForOtherTab } from '@/components/molecules/Tile/leadOn'
import { TitleLink } from '@/components/molecules/Tile/TitleLink'
import { BREAKPOINTS } from '@/config/constants'
import { classNames } from '@/helpers/classNames'
import { useLabel } from '@/helpers/hooks/useLabel'
import { useResultAnnouncement } from '@/helpers/hooks/useResultAnnouncement'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import { LoadMoreTrigger } from './LoadMoreTrigger'
import styles from './Table.module.css'

/**
 * Drawn alone during the first load, and below the present rows while a further page loads.
 */
const SKELETON_ROWS = 4

/** A column shows a field of the row, or the result of `cell`. */
export type TableColumn<RowData> = { header: string } & (
  { accessorKey: keyof RowData; cell?: never } | { cell: (row: RowData) => ReactNode; accessorKey?: never }
)

interface TableProps<RowData> {
  /**
   * Not drawn during a first load, even if it has entries. Rows are keyed by their position in
   * this array.
   */
  data: RowData[]
  /** Must be the same array at every render, or all rows render again. */
  columns: TableColumn<RowData>[]
  onRowClick?: (row: RowData) => void
  /** The page that `onRowClick` opens, so that the browser can open it in another tab, too. */
  getPath?: (row: RowData) => string
  /**
   * Requested through the trigger below the table, which is enabled only while nothing loads and
   * hasMoreItems is set.
   */
  onInfiniteScroll?: () => void
  isLoading?: boolean
  hasMoreItems?: boolean
  /**
   * Counts only together with isLoading: it keeps the present rows on screen while more are
   * fetched.
   */
  isFetchingNextPage?: boolean
}

interface TableRowProps<RowData> extends Pick<TableProps<RowData>, 'columns'> {
  row: RowData
  /**
   * Written to data-index, from which the handlers on the table find their way back to the row.
   */
  index: number
  path: string | undefined
  /** Whether the cells contain the names of their columns, because the table's head is hidden. */
  isLabelled: boolean
  /** In tables with `onRowClick`, one row is in the tab order; the arrow keys reach the others. */
  tabIndex: number | undefined
}

/** Memoised, because a table may have thousands of rows and gets more while the user scrolls. */
const TableRow = memo(function TableRow<RowData>(props: TableRowProps<RowData>) {
  const { row, index, path, columns, isLabelled, tabIndex } = props
  // A field is drawn as it stands, so without a cell function its value must be something React
  // can render. Only the first column becomes the link to the path.
  function drawCell({ cell, accessorKey }: TableColumn<RowData>, column: number) {
    const content = cell ? cell(row) : (row[accessorKey] as ReactNode)
    return column === 0 && path ? <TitleLink to={path}>{content}</TitleLink> : <span>{content}</span>
  }
  return (
    <tr role="row" tabIndex={tabIndex} data-index={index} data-testid={`table-row-${index}`}>
      {columns.map((definition, column) => (
        <td key={column} role={column === 0 ? 'rowheader' : 'gridcell'}>
          <span className={styles.text}>
            {column > 0 && isLabelled && <b>{`${definition.header}: `}</b>}
            {drawCell(definition, column)}
          </span>
        </td>
      ))}
    </tr>
  )
}) as <RowData>(props: TableRowProps<RowData>) => ReactNode

const SkeletonRows = ({ columnCount }: { columnCount: number }) =>
  Array.from({ length: SKELETON_ROWS }, (_, row) => (
    <tr key={row} role="row">
      {Array.from({ length: columnCount }, (_, column) => (
        <td key={column} role="gridcell">
          <Skeleton width="60%" className={styles.awaited} />
        </td>
      ))}
    </tr>
  ))

/**
 * Does nothing for null or undefined, so the arrow keys leave the focus in place at the first and
 * last row.
 */
const focusOn = (element?: Element | null) => element instanceof HTMLElement && element.focus()

/**
 * Climbs from the element that was pressed or focused to its row. The head and the placeholders
 * carry no data-index, so they yield null.
 */
const findRow = ({ target }: SyntheticEvent) => (target as Element).closest<HTMLElement>('[data-index]')

export function Table<RowData extends object>({
  data,
  columns,
  onRowClick,
  getPath,
  onInfiniteScroll,
  isLoading = false,
  hasMoreItems = false,
  isFetchingNextPage = false,
}: TableProps<RowData>) {
  const label = useLabel()
  const isLabelled = useWindowSize().width <= BREAKPOINTS.TABLET
  // Position of the row that Tab returns to. It can be NaN, when something outside the data rows
  // takes the focus, or too large after the list has shrunk: with 5 remembered and 2 rows left, 5
  // < 2 fails and row 0 gets tab index 0. When the focus moves, only the old and the new row
  // receive another tabIndex, so the memoised others needn't render for it.
  const [lastFocused, setLastFocused] = useState(0)
  // Loading without isFetchingNextPage counts as a new list, so rows that are still passed in
  // disappear behind the placeholders.
  const isFirstLoad = isLoading && !isFetchingNextPage
  const rows = isFirstLoad ? [] : data
  const emptyText = label('Your selection did not return any result.')
  // No count is given while loading, because an empty list doesn't yet mean an empty result then.
  useResultAnnouncement(isLoading ? undefined : data.length, emptyText)

  // Gives NaN outside the data rows, which finds no row in the array.
  const getIndex = (event: SyntheticEvent) => Number(findRow(event)?.dataset.index)
  // Serves clicks and keys alike. A press on the head or a placeholder ends at the missing row,
  // before the default action is prevented.
  const open = (event: MouseEvent | KeyboardEvent) => {
    const row = rows[getIndex(event)]
    if (!row) return
    // A row that goes to another tab doesn't call onRowClick, so the present page stays as it is.
    if (getPath && isForOtherTab(event)) window.open(getPath(row), '_blank', 'noopener')
    else onRowClick?.(row)
    // Without this, a click on the link in the first cell could make the browser follow its
    // address as well.
    event.preventDefault()
  }

  // Moves between rows as siblings in the document. A placeholder may follow the last row of data,
  // but it has no tabIndex, so focusing it has no effect.
  function handleKey(event: KeyboardEvent) {
    const row = findRow(event)
    if (event.key === 'Enter' || event.key === ' ') open(event)
    else if (event.key === 'ArrowDown') focusOn(row?.nextElementSibling)
    else if (event.key === 'ArrowUp') focusOn(row?.previousElementSibling)
    else return
    // Reached only for Enter, Space and the two arrows. It keeps the page from scrolling and a
    // focused link from answering Enter with a click, which would open the row twice. Other keys
    // have returned and keep their default.
    event.preventDefault()
  }

  return (
    <div>
      <table
        role="grid"
        aria-label={columns.map(({ header }) => header).join(', ')}
        className={classNames(styles.table, onRowClick && styles.clickable)}
        onClick={open}
        onKeyDown={handleKey}
        onFocus={event => setLastFocused(getIndex(event))}
      >
        <thead role="rowgroup">
          <tr role="row">
            {columns.map(({ header }, index) => (
              <th key={index} role="columnheader">
                {header}
              </th>
            ))}
          </tr>
        </thead>
        <tbody role="rowgroup" data-testid={isFirstLoad ? 'table-loading' : undefined}>
          {rows.map((row, index) => (
            <TableRow
              key={index}
              row={row}
              index={index}
              path={getPath?.(row)}
              columns={columns}
              isLabelled={isLabelled}
              tabIndex={onRowClick && (index === (lastFocused < rows.length ? lastFocused : 0) ? 0 : -1)}
            />
          ))}
          {isLoading && <SkeletonRows columnCount={columns.length} />}
        </tbody>
      </table>
      {!isLoading && data.length === 0 && <InfoMessage title={emptyText} />}
      <LoadMoreTrigger canLoad={!isLoading && hasMoreItems} onLoad={() => onInfiniteScroll?.()} />
    </div>
  )
}
