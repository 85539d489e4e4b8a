import type { ReactNode } from 'react'
import { Table as AriaTable, Cell, Column, Row, TableBody, TableHeader } from 'react-aria-components/Table'
import { Skeleton } from '@/components/atoms/Skeleton/Skeleton'
import { InfoMessage } from '@/components/molecules/InfoMessage/InfoMessage'
import { useLabel } from '@/helpers/hooks/useLabel'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import { LoadMoreTrigger } from './LoadMoreTrigger'
import styles from './Table.module.css'

const SKELETON_ROWS = 4
const LABELLED_CELLS_BELOW = 768

/** A column shows a field of the row, or what `cell` makes of the row. */
export type TableColumn<RowData> = { header: string } & (
  { accessorKey: keyof RowData; cell?: never } | { cell: (row: RowData) => ReactNode; accessorKey?: never }
)

interface TableProps<RowData> {
  data: RowData[]
  columns: TableColumn<RowData>[]
  onRowClick?: (row: RowData) => void
  onInfiniteScroll?: () => void
  isLoading?: boolean
  hasMoreItems?: boolean
  isFetchingNextPage?: boolean
}

export function Table<RowData extends object>({
  data,
  columns,
  onRowClick,
  onInfiniteScroll,
  isLoading = false,
  hasMoreItems = false,
  isFetchingNextPage = false,
}: TableProps<RowData>) {
  const label = useLabel()
  const { width } = useWindowSize()
  const isFirstLoad = isLoading && !isFetchingNextPage

  const skeletons = Array.from({ length: SKELETON_ROWS }, (_, row) => (
    <Row key={`skeleton-${row}`} id={`skeleton-${row}`}>
      {columns.map((_, column) => (
        <Cell key={column}>
          <Skeleton width="60%" />
        </Cell>
      ))}
    </Row>
  ))

  return (
    <div>
      <AriaTable aria-label={columns.map(({ header }) => header).join(', ')} className={styles.table}>
        <TableHeader>
          {columns.map(({ header }, index) => (
            <Column key={index} isRowHeader={index === 0}>
              {header}
            </Column>
          ))}
        </TableHeader>
        <TableBody data-testid={isFirstLoad ? 'table-loading' : undefined}>
          {!isFirstLoad &&
            data.map((row, index) => (
              <Row
                key={index}
                id={index}
                onAction={onRowClick && (() => onRowClick(row))}
                // Enter is an action by itself.
                onPress={({ key }) => key === ' ' && onRowClick?.(row)}
                data-testid={`table-row-${index}`}
              >
                {columns.map(({ header, accessorKey, cell }, column) => (
                  <Cell key={column}>
                    <span className={styles.text}>
                      {column > 0 && width < LABELLED_CELLS_BELOW && <b>{header}: </b>}
                      {cell ? cell(row) : (row[accessorKey] as ReactNode)}
                    </span>
                  </Cell>
                ))}
              </Row>
            ))}
          {isLoading && skeletons}
        </TableBody>
      </AriaTable>
      {!isLoading && data.length === 0 && (
        <InfoMessage title={label('Your selection did not return any result.')} />
      )}
      <LoadMoreTrigger canLoad={!isLoading && hasMoreItems} onLoad={() => onInfiniteScroll?.()} />
    </div>
  )
}
