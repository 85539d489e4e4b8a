import { Fragment, type ReactNode } from 'react'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { getNotLoadedMessage } from '@/components/molecules/DataNotLoaded/getNotLoadedMessage'
import type { InfoMessageProps } from '@/components/molecules/InfoMessage/InfoMessage'
import { TileList } from '@/components/molecules/Tile/TileList'
import { Widget } from '@/components/molecules/Widget/Widget'
import { WidgetPlaceholder } from '@/components/molecules/WidgetPlaceholder/WidgetPlaceholder'
import { getItemKeys } from '@/helpers/getItemKeys'
import { useLabel } from '@/helpers/hooks/useLabel'
import { hasFailed, isAwaited, type ScreenQuery } from '@/helpers/screenQuery'
import styles from './ListWidget.module.css'

const SHOWN = 3

interface ListWidgetProps<Item> {
  id: string
  /** Lies behind the title. */
  illustration: ReactNode
  title: string
  /** Where "See all" leads; there is no such link without it. */
  seeAllPath?: string | undefined
  /** Choose what the widget shows, such as the day. */
  controls?: ReactNode
  /** Asked with `useErrorBoundary: false`, so that its failure leaves the rest of the home page alone. */
  query: ScreenQuery
  /** The first three are shown. */
  items: Item[]
  itemRenderer: (item: Item) => ReactNode
  /** Stand in the tiles' place until the answer is there; without them `noResults` does. */
  placeholders?: ReactNode
  noResults: Pick<InfoMessageProps, 'icon' | 'title'>
  footer?: ReactNode
}

/** A module's newest or next few things on the home page. */
export function ListWidget<Item extends { id: string }>({
  id,
  illustration,
  title,
  seeAllPath,
  controls,
  query,
  items,
  itemRenderer,
  placeholders,
  noResults,
  footer,
}: ListWidgetProps<Item>) {
  const label = useLabel()
  const isWaiting = isAwaited(query)

  const keys = getItemKeys(items)

  function renderBody() {
    if (isWaiting && placeholders) return placeholders
    if (hasFailed(query)) return <WidgetPlaceholder {...getNotLoadedMessage(label, query.refetch)} />
    if (isWaiting || items.length === 0) return <WidgetPlaceholder {...noResults} />
    return (
      <TileList>
        {items.slice(0, SHOWN).map((item, index) => (
          <Fragment key={keys[index]}>{itemRenderer(item)}</Fragment>
        ))}
      </TileList>
    )
  }

  return (
    <Widget id={id}>
      <Widget.Header illustration={illustration}>
        <Widget.Title className={isWaiting && !seeAllPath && !controls ? styles.linkAwaited : undefined}>
          <Title tag={TitleTag.H2}>{title}</Title>
          {seeAllPath && (
            <Widget.Link to={seeAllPath}>
              {label('see all (as in see all items)', { textTransform: 'capitalize' })}
            </Widget.Link>
          )}
          {controls}
        </Widget.Title>
      </Widget.Header>
      <Widget.Body className={isWaiting ? styles.tilesAwaited : undefined}>{renderBody()}</Widget.Body>
      {footer && <Widget.Footer>{footer}</Widget.Footer>}
    </Widget>
  )
}
