/*
 * Shows the home feed without its promotions as a list widget, which links to the full list if
 * there is more to see. PromotionsWidget reads the same feed and shows what is filtered out here.
 */
import { BackgroundWidgetContentIllustration } from '@/assets/illustrations/BackgroundWidgetContentIllustration'
import { ListWidget } from '@/components/molecules/ListWidget/ListWidget'
import { useShareModal } from '@/helpers/hooks/useShareModal'
import { pagePaths } from '../../config'
import { useContentTranslation } from '../../hooks/useContentTranslation'
import { IContentType } from '../../types/content'
import { ContentTile } from '../ContentTile/ContentTile'
import { useHomeFeed } from './useHomeFeed'

/** The number of items that `ListWidget` shows. */
const SHOWN = 3

export function ContentWidget() {
  const label = useContentTranslation('Widget')
  const { shareOptionsModal, triggerShareModal } = useShareModal({ label })
  const query = useHomeFeed()
  // The link to the full list depends on this unfiltered feed, since that page lists promotions
  // too. Three items give no link; four give one, even if two of them are promotions.
  const feed = query.currentData ?? []
  return (
    <>
      <ListWidget
        id="content-widget"
        illustration={<BackgroundWidgetContentIllustration />}
        title={label('Ref: Widget Title')}
        seeAllPath={feed.length > SHOWN ? pagePaths.Module : undefined}
        query={query}
        items={feed.filter(({ type }) => type !== IContentType.PROMOTIONAL)}
        itemRenderer={item => <ContentTile {...{ item, triggerShareModal, label }} />}
        noResults={{ title: label('No info yet, come back later') }}
      />
      {shareOptionsModal}
    </>
  )
}
