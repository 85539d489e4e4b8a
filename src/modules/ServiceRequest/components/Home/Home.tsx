/*
 * Lists the service requests as tiles that can be searched and filtered, behind a tutorial. The
 * requests from the query are used twice: formatted as tiles for display and search, and
 * unformatted to build the status filter. What the user has searched and filtered comes from the
 * parent through KeptList, so this page holds no state of its own for it.
 */
import { useMemo } from 'react'
import { useNavigate } from 'react-router'
import { NavArrowRightIcon } from '@/assets/icons/legacy/NavArrowRightIcon'
import { ServiceRequestIllustration } from '@/assets/illustrations/ServiceRequestIllustration'
import { Button } from '@/components/atoms/Button/Button'
import { Tile } from '@/components/molecules/Tile/Tile'
import { TilePlaceholders } from '@/components/molecules/Tile/TilePlaceholders'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { KeptList } from '@/components/templates/ListPage/useKeptList'
import { TutorialFirst } from '@/components/templates/Tutorial/TutorialFirst'
import { withoutOutdated } from '@/helpers/screenQuery'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { pagePaths } from '../../config'
import { formatSrForTile, type RequestTile } from '../../helpers/formatSrForTile'
import { getRequestPath } from '../../helpers/getRequestPath'
import { tutorial } from '../../helpers/tutorial'
import { useRequestList } from '../../hooks/useRequestList'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import type { ServiceRequestItem } from '../../types/serviceRequest'
import { createStatusFilter } from './statusFilter'

/**
 * Shared by all renders. A new empty array each time would count as a change, and both memos below
 * would be computed again on every render without data.
 */
const noRequests: ServiceRequestItem[] = []
/**
 * These are properties of the tiles, not of the requests, so the search covers the description as
 * formatted for display.
 */
const searchableKeys = ['title', 'description']

function RequestList({ parentSearch, parentFilter }: KeptList) {
  const label = useServiceRequestTranslation('Home')
  const { currentLanguageCode } = useLanguage()
  const navigate = useNavigate()
  const query = useRequestList({})
  const requests = query.currentData ?? noRequests

  // The title comes after the spread, so the request's own title wins over one set by
  // formatSrForTile. The language is a dependency because the formatting uses it.
  const tiles = useMemo(
    () =>
      requests.map(request => ({
        ...formatSrForTile(request, label, currentLanguageCode),
        title: request.title,
      })),
    [requests, label, currentLanguageCode],
  )
  // Taken out of parentFilter so that the memo depends on these two values, and not on the
  // identity of the object around them.
  const { filtering, handleFilteringChange } = parentFilter
  const filter = useMemo(
    () => ({
      filters: [createStatusFilter(requests, label)],
      initialFiltering: filtering,
      handleFilteringChange,
    }),
    [requests, label, filtering, handleFilteringChange],
  )

  // The tile and its arrow lead to the same details page. The icon is hidden from screen readers.
  const renderTile = ({ id, title, description, addendum }: RequestTile) => {
    const path = getRequestPath('Details', id)
    return (
      <Tile
        title={title}
        to={path}
        description={description}
        tags={[{ name: '', element: addendum }]}
        actions={[{ name: 'NavArrowRightIcon', icon: <NavArrowRightIcon aria-hidden />, to: path }]}
      />
    )
  }

  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      items={tiles}
      itemRenderer={renderTile}
      query={withoutOutdated(query)}
      placeholders={
        <TilePlaceholders withoutImage withoutActions lines={3} data-testid="service-requests-loading" />
      }
      hideFilterTitle
      search={{ ...parentSearch, searchableKeys }}
      filter={filter}
      illustration={<ServiceRequestIllustration />}
      asideFirst
      actions={<Button onClick={() => navigate(pagePaths.Create)}>{label('request service')}</Button>}
    />
  )
}

/**
 * RequestList is a component of its own so that its hooks, and with them the query, run only once
 * TutorialFirst renders its children.
 */
export default function Home(props: KeptList) {
  return (
    <TutorialFirst tutorial={tutorial} returnPath={pagePaths.Module}>
      <RequestList {...props} />
    </TutorialFirst>
  )
}
