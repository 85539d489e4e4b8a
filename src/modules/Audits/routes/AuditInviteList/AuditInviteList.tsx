/*
 * Lists the user's audit invites with search, a filter and a synchronisation bar, and offers to
 * create a new audit. The invites go to `ListPage` as a whole, together with the search and filter
 * made from the same list. Opening a tile and creating an audit share one guard,
 * `handleSyncStatus`.
 */
import { useNavigate } from 'react-router'
import { EditionListIcon } from '@/assets/icons/line/EditionListIcon'
import { Search24Icon } from '@/assets/icons/line/Search24Icon'
import { AuditListIllustration } from '@/assets/illustrations/AuditListIllustration'
import { Button } from '@/components/atoms/Button/Button'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { TilePlaceholders } from '@/components/molecules/Tile/TilePlaceholders'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { AuditTile } from '../../components/AuditTile/AuditTile'
import { pagePaths } from '../../config'
import { useAuditsTranslation } from '../../hooks/useAuditsTranslation'
import { useInviteList } from '../../hooks/useInviteList'
import { useListFilter } from '../../hooks/useListFilter'
import { useOpenGuard } from '../../hooks/useOpenGuard'
import type { AuditInvite } from '../../types/Audits'
import { SyncBar } from './SyncBar'

/**
 * One array for all renders. A new one each time would look like changed data to whatever compares
 * it by reference.
 */
const noInvites: AuditInvite[] = []

export default function AuditInviteList() {
  const label = useAuditsTranslation('AuditInviteList')
  const navigate = useNavigate()
  // The guard receives the navigation as a callback instead of the button navigating by itself.
  // Tiles get the same function, so both ways into an audit follow the same rule.
  const handleSyncStatus = useOpenGuard(label)
  const query = useInviteList()
  // The fallback lets the filter and the check for an empty list work before there are any data.
  const invites = query.currentData ?? noInvites
  const { search, filter } = useListFilter({ label, data: invites })

  // An empty result has two causes. If there are invites, the search or filter has excluded them
  // all; if there are none, the user has no audits. An incomplete list is still shown, with a
  // notice above it that offers a retry.
  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      hideFilterTitle
      query={query}
      placeholders={<TilePlaceholders withoutImage withoutActions lines={5} />}
      items={invites}
      itemRenderer={invite => <AuditTile {...{ invite, handleSyncStatus, label }} />}
      noResults={
        invites.length > 0
          ? {
              icon: <Search24Icon aria-hidden width={32} height={32} />,
              title: label('Ref: no search audit results'),
            }
          : {
              icon: <EditionListIcon aria-hidden width={32} height={32} />,
              title: label('Ref: no audit results'),
            }
      }
      search={search}
      filter={filter}
      listTopContent={
        <>
          <SyncBar label={label} />
          {query.isIncomplete && <DataNotLoaded onRetry={query.refetch} />}
        </>
      }
      illustration={<AuditListIllustration />}
      actions={
        <Button onClick={() => handleSyncStatus(() => navigate(pagePaths.AuditCreationForm))}>
          {label('Ref: Create new')}
        </Button>
      }
    />
  )
}
