import { Fragment, type ReactNode } from 'react'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { getNotLoadedMessage } from '@/components/molecules/DataNotLoaded/getNotLoadedMessage'
import type { InfoMessageProps } from '@/components/molecules/InfoMessage/InfoMessage'
import { TileList } from '@/components/molecules/Tile/TileList'
import { TilePlaceholders } from '@/components/molecules/Tile/TilePlaceholders'
import { Widget } from '@/components/molecules/Widget/Widget'
import { useLastHeight } from '@/components/molecules/Widget/useLastHeight'
import { WidgetPlaceholder } from '@/components/molecules/WidgetPlaceholder/WidgetPlaceholder'
import { getItemKeys } from '@/helpers/getItemKeys'
import { useLabel } from '@/helpers/hooks/useLabel'
import { hasFailed, isAwaited, type ScreenQuery } from '@/helpers/screenQuery'
import styles from './ListWidget.module.css'

const SHOWN = 3
/** The height of a placeholder, in pixels. */
const TILE_HEIGHT = 96

interface ListWidgetProps<Item> {
  id: string
  /** Shown behind the title. */
  illustration: ReactNode
  title: string
  /** The target of the "See all" link, which is left out without it. */
  seeAllPath?: string | undefined
  /** Controls that select what the widget shows, such as the day. */
  controls?: ReactNode
  /** To be called with `useErrorBoundary: false`, so that a failure doesn't replace the whole home page. */
  query: ScreenQuery
  /** The first three are shown. */
  items: Item[]
  itemRenderer: (item: Item) => ReactNode
  noResults: Pick<InfoMessageProps, 'icon' | 'title'>
  /** For placeholders like the items. */
  withoutImages?: boolean
  footer?: ReactNode
}

/** A widget of the home page that shows the first three items of a module. */
export function ListWidget<Item extends { id: string }>({
  id,
  illustration,
  title,
  seeAllPath,
  controls,
  query,
  items,
  itemRenderer,
  noResults,
  withoutImages = false,
  footer,
}: ListWidgetProps<Item>) {
  const label = useLabel()
  const isWaiting = isAwaited(query)

  const { height = SHOWN * TILE_HEIGHT, space } = useLastHeight(id, query)
  const keys = getItemKeys(items)

  function renderBody() {
    if (isWaiting)
      return (
        <TilePlaceholders
          count={Math.round(height / TILE_HEIGHT)}
          withoutActions
          withoutImage={withoutImages}
          tileTestId="skeleton-placeholder"
        />
      )
    if (hasFailed(query)) return <WidgetPlaceholder {...getNotLoadedMessage(label, query.refetch)} />
    if (items.length === 0) return <WidgetPlaceholder {...noResults} />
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
        <Widget.Title className={styles.title}>
          <Title tag={TitleTag.H2}>{title}</Title>
          {seeAllPath && (
            <Widget.Link to={seeAllPath}>
              {label('see all (as in see all items)', { textTransform: 'capitalize' })}
            </Widget.Link>
          )}
          {controls}
        </Widget.Title>
      </Widget.Header>
      <Widget.Body>
        <div {...space} className={isWaiting ? styles.awaited : undefined}>
          {renderBody()}
        </div>
      </Widget.Body>
      {footer && <Widget.Footer>{footer}</Widget.Footer>}
    </Widget>
  )
}
