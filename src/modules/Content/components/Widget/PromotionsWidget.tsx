import { useNavigate } from 'react-router'
import { ItemPicture } from '@/components/molecules/ItemPicture/ItemPicture'
import { MiniWidget } from '@/components/molecules/MiniWidget/MiniWidget'
import { Tile } from '@/components/molecules/Tile/Tile'
import { htmlToText } from '@/helpers/misc/htmlToText'
import { contentConfig } from '../../api/contentConfig'
import { moduleId } from '../../config'
import { getContentPath } from '../../helpers/getContentPath'
import { useContentTranslation } from '../../hooks/useContentTranslation'
import { IContentType } from '../../types/content'
import { useHomeFeed } from './useHomeFeed'

const SHOWN = 3

/** What the site promotes, one at a time; nothing at all while there is nothing. */
export function PromotionsWidget() {
  const label = useContentTranslation('Widget')
  const navigate = useNavigate()
  const { currentData: feed = [] } = useHomeFeed()
  const promotions = feed.filter(({ type }) => type === IContentType.PROMOTIONAL).slice(0, SHOWN)
  if (promotions.length === 0) return null
  return (
    <MiniWidget id={`carousel_promo_${moduleId}`} title={label(contentConfig().promotionsWidgetTitle)}>
      {promotions.map(item => (
        <Tile
          key={item.id}
          dark
          id={item.id}
          title={item.title}
          description={htmlToText(item.details)}
          image={<ItemPicture imageId={item.imageId} title={item.title} />}
          onClick={() => navigate(getContentPath(item.id))}
        />
      ))}
    </MiniWidget>
  )
}
