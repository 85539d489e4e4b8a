/*
 * Lays out the helpdesk page: the site switch, the controls and the table of requests. The wrapper
 * passes in the filters and the loaded pages. The filters go straight on to `ListControls`, while
 * the pages feed the table, the refresh button and the failure message. A click on a row leaves
 * this module for the details page of `ServiceRequestLight`.
 */
import { generatePath, useNavigate } from 'react-router'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { Table } from '@/components/molecules/Table/Table'
import { Column } from '@/components/templates/Column/Column'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { pagePaths as requestPaths } from '@/modules/ServiceRequestLight/config'
import type { ServiceRequestLightItem } from '@/modules/ServiceRequestLight/frontDoor'
import { SwitchSite } from '@/modules/Sites/frontDoor'
import { pagePaths } from '../../config'
import type { useFilters } from '../../hooks/useFilters'
import { useServiceRequestLightHelpdeskTranslation } from '../../hooks/useServiceRequestLightHelpdeskTranslation'
import type { RequestPages } from '../ListWrapper/useRequestPages'
import styles from './List.module.css'
import { ListControls } from './ListControls'
import { useColumns } from './useColumns'

/**
 * The filter props follow the result of `useFilters`, so what is added to that hook arrives here
 * and in `ListControls` without a change to either type.
 */
interface ListProps extends ReturnType<typeof useFilters> {
  pages: RequestPages
}

/**
 * Serves both the click on a row and the table's own `getPath`, so the two can't lead to different
 * pages.
 */
const getPath = ({ id }: ServiceRequestLightItem) => generatePath(requestPaths.Details, { id })

export function List({ pages, ...filtering }: ListProps) {
  const label = useServiceRequestLightHelpdeskTranslation('List')
  const navigate = useNavigate()
  const siteName = useSite()?.name ?? ''
  const columns = useColumns(label)
  const { requests, hasFailed, isLoading } = pages
  // Shown in one of two places. If the first page or a refresh fails, the message stands above the
  // table, or alone if there are no rows. If page 2 fails after 10 rows have loaded,
  // `isNextMissing` is true: the rows stay and the message follows them, where the user has
  // scrolled to.
  const failure = hasFailed && <DataNotLoaded onRetry={pages.retry} />
  return (
    <SimplePage title={label('Ref: ServiceRequestLightHelpdeskTitle')} hasBackLink={false}>
      <Column className={styles.page}>
        <SwitchSite
          sentence={label('Ref: You are administrating service requests on the site {siteName}.', {
            replace: { siteName },
          })}
          redirectTo={pagePaths.Module}
        />
        <ListControls
          {...filtering}
          isRefreshing={pages.isRefreshing}
          onRefresh={pages.refresh}
          label={label}
        />
        {!pages.isNextMissing && failure}
        {(requests.length > 0 || !hasFailed) && (
          <Table
            columns={columns}
            data={requests}
            isLoading={isLoading}
            isFetchingNextPage={pages.isFetchingNextPage}
            hasMoreItems={pages.hasMore}
            onInfiniteScroll={pages.loadMore}
            onRowClick={request => navigate(getPath(request))}
            getPath={getPath}
          />
        )}
        {pages.isNextMissing && failure}
      </Column>
    </SimplePage>
  )
}
