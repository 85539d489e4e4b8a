/*
 * Shows the home feed of the current language and site as a searchable list. The loaded items feed
 * two helpers: groupByDay makes the sections and getFilters the category filter, and both give
 * ListPage functions that it can apply later. The tiles share one share modal, which is rendered
 * as the page's child.
 */
import { useMemo } from 'react'
import { ContentListIllustration } from '@/assets/illustrations/ContentListIllustration'
import { TilePlaceholders } from '@/components/molecules/Tile/TilePlaceholders'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { useShareModal } from '@/helpers/hooks/useShareModal'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useGetHomeQuery } from '../../api/contentApi'
import { useAreCategoriesShown } from '../../hooks/useAreCategoriesShown'
import { useContentTranslation } from '../../hooks/useContentTranslation'
import type { FeedItem } from '../../types/content'
import { ContentTile } from '../ContentTile/ContentTile'
import { getFilters } from './getFilters'
import { groupByDay } from './groupByDay'

/**
 * One constant for all renders. A new empty array each time would change items and make both memos
 * below run again while there is no data.
 */
const noItems: FeedItem[] = []

export default function ContentList() {
  const label = useContentTranslation('ContentList')
  const { currentLanguageCode: languageCode } = useLanguage()
  const siteId = useSite()?.id ?? ''
  const areCategoriesShown = useAreCategoriesShown()
  const { shareOptionsModal, triggerShareModal } = useShareModal({ label })
  const query = useGetHomeQuery({ languageCode, siteId })
  // currentData is undefined while the feed of a new language or site loads, so items of the old
  // one do not remain.
  const items = query.currentData ?? noItems

  // The language counts too, because the section titles are formatted dates.
  const sections = useMemo(() => groupByDay(items, languageCode), [items, languageCode])
  const filter = useMemo(() => ({ filters: getFilters({ items, label }) }), [items, label])

  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      query={query}
      placeholders={<TilePlaceholders lines={3} />}
      items={items}
      itemRenderer={item => <ContentTile {...{ item, triggerShareModal, label }} />}
      sections={sections}
      search={{ searchableKeys: ['title'] }}
      filter={areCategoriesShown ? filter : undefined}
      hideFilterTitle
      illustration={<ContentListIllustration />}
    >
      {shareOptionsModal}
    </ListPage>
  )
}
