import { useEffect } from 'react'
import { useNavigate } from 'react-router'
import { ItemPicture } from '@/components/molecules/ItemPicture/ItemPicture'
import { MiniWidget } from '@/components/molecules/MiniWidget/MiniWidget'
import { Tile } from '@/components/molecules/Tile/Tile'
import { TileSkeleton } from '@/components/molecules/Tile/TileSkeleton'
import { keepValue, readKeptValue } from '@/helpers/keptValue'
import { htmlToText } from '@/helpers/misc/htmlToText'
import { isAwaited } from '@/helpers/screenQuery'
import { useSite } from '@/modules/Core/hooks/useSite'
import { contentConfig } from '../../api/contentConfig'
import { moduleId } from '../../config'
import { getContentPath } from '../../helpers/getContentPath'
import { useContentTranslation } from '../../hooks/useContentTranslation'
import { type FeedItem, IContentType } from '../../types/content'
import styles from './PromotionsWidget.module.css'
import { useHomeFeed } from './useHomeFeed'

const SHOWN = 3

/** The storage key for the id of a site that had no promotions last time. No placeholder is shown for it. */
const SITE_WITHOUT_PROMOTIONS = 'siteWithoutPromotions'

export function PromotionsWidget() {
  const label = useContentTranslation('Widget')
  const navigate = useNavigate()
  const query = useHomeFeed()
  const siteId = useSite()?.id
  const promotions = query.currentData?.filter(({ type }) => type === IContentType.PROMOTIONAL) ?? []
  const hasNone = query.currentData !== undefined && promotions.length === 0
  useEffect(() => {
    if (query.currentData) keepValue(SITE_WITHOUT_PROMOTIONS, hasNone ? siteId : null)
  }, [query.currentData, hasNone, siteId])

  const isExpected = isAwaited(query) && readKeptValue(SITE_WITHOUT_PROMOTIONS) !== siteId
  if (promotions.length === 0 && !isExpected) return null

  const renderTile = (item: FeedItem) => (
    <Tile
      key={item.id}
      dark
      id={item.id}
      title={item.title}
      to={getContentPath(item.id)}
      description={htmlToText(item.details)}
      image={<ItemPicture imageId={item.imageId} title={item.title} />}
      onClick={() => navigate(getContentPath(item.id))}
    />
  )
  return (
    <MiniWidget id={`carousel_promo_${moduleId}`} title={label(contentConfig().promotionsWidgetTitle)}>
      {isAwaited(query) ? (
        <div className={styles.awaited}>
          <TileSkeleton withoutActions />
        </div>
      ) : (
        promotions.slice(0, SHOWN).map(renderTile)
      )}
    </MiniWidget>
  )
}
