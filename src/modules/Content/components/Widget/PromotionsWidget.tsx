/*
 * Shows the first promotions of the home feed as dark tiles in a mini widget. While the feed is
 * awaited a skeleton takes their place, and once it turns out to hold no promotion the widget
 * disappears.
 */
import { ItemPicture } from '@/components/molecules/ItemPicture/ItemPicture'
import { MiniWidget } from '@/components/molecules/MiniWidget/MiniWidget'
import { MiniWidgetSpace } from '@/components/molecules/MiniWidget/MiniWidgetSpace'
import { Tile } from '@/components/molecules/Tile/Tile'
import { TileSkeleton } from '@/components/molecules/Tile/TileSkeleton'
import { htmlToText } from '@/helpers/misc/htmlToText'
import { isAwaited } from '@/helpers/screenQuery'
import { contentConfig } from '../../api/contentConfig'
import { moduleId } from '../../config'
import { getContentPath } from '../../helpers/getContentPath'
import { useContentTranslation } from '../../hooks/useContentTranslation'
import { type FeedItem, IContentType } from '../../types/content'
import { useHomeFeed } from './useHomeFeed'

/**
 * The limit applies after filtering: a feed of ten items with four promotions shows the first
 * three of those four, in feed order.
 */
const SHOWN = 3

export function PromotionsWidget() {
  const label = useContentTranslation('Widget')
  const query = useHomeFeed()
  // This is empty both before the data arrives and when there are no promotions, so the rendering
  // below asks isAwaited to tell the two apart.
  const promotions = query.currentData?.filter(({ type }) => type === IContentType.PROMOTIONAL) ?? []

  // Unlike ContentTile, this passes no actions and no reactions.
  const renderTile = (item: FeedItem) => (
    <Tile
      key={item.id}
      dark
      id={item.id}
      title={item.title}
      to={getContentPath(item.id)}
      description={htmlToText(item.details)}
      image={<ItemPicture imageId={item.imageId} title={item.title} />}
    />
  )
  return (
    <MiniWidgetSpace query={query}>
      {(isAwaited(query) || promotions.length > 0) && (
        <MiniWidget id={`carousel_promo_${moduleId}`} title={label(contentConfig().promotionsWidgetTitle)}>
          {isAwaited(query) ? <TileSkeleton withoutActions /> : promotions.slice(0, SHOWN).map(renderTile)}
        </MiniWidget>
      )}
    </MiniWidgetSpace>
  )
}
