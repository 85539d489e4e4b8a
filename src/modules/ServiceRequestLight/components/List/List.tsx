/*
 * Lists the requests with a search, and starts a new one. The query's answer goes through
 * useRequestSearch, and ListPage gets the query itself as well as the requests found in it. The
 * button goes through useNewRequest, which settles what happens to earlier input before the form
 * opens.
 */
import { useNavigate } from 'react-router'
import { NavArrowRightIcon } from '@/assets/icons/legacy/NavArrowRightIcon'
import { ServiceRequestIllustration } from '@/assets/illustrations/ServiceRequestIllustration'
import { Button } from '@/components/atoms/Button/Button'
import { Tile } from '@/components/molecules/Tile/Tile'
import { TilePlaceholders } from '@/components/molecules/Tile/TilePlaceholders'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { TutorialFirst } from '@/components/templates/Tutorial/TutorialFirst'
import { formatMoment } from '@/helpers/formatMoment'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useGetServiceRequestLightListQuery } from '../../api/serviceRequestLightApi'
import { pagePaths } from '../../config'
import { getRequestPath } from '../../helpers/getRequestPath'
import { removeServiceRequestLight } from '../../helpers/savedForm'
import { tutorial } from '../../helpers/tutorial'
import { useRequestDraft } from '../../hooks/useRequestDraft'
import { useServiceRequestLightTranslation } from '../../hooks/useServiceRequestLightTranslation'
import type { ServiceRequestLightItem } from '../../types/serviceRequestLight'
import { useRequestSearch } from './useRequestSearch'

/**
 * One shared array, so that its identity stays the same between renders. A literal [] in
 * RequestList would look like new requests each time and make useRequestSearch compute its texts
 * again.
 */
const noRequests: ServiceRequestLightItem[] = []

/** Opens the form: empty, unless the last request is still being sent or has failed in the background. */
function useNewRequest() {
  const navigate = useNavigate()
  const draft = useRequestDraft()

  return () => {
    // A held draft is released with its input, and the copy on the device stays.
    if (draft.isHeld) draft.release()
    else {
      // Both copies have to go: if only the draft were emptied, useSavedForm would find it
      // untouched and could bring the old input back from the device.
      draft.restart()
      void removeServiceRequestLight()
    }
    navigate(pagePaths.Create)
  }
}

function RequestList() {
  const label = useServiceRequestLightTranslation('List')
  const { currentLanguageCode } = useLanguage()
  const startRequest = useNewRequest()
  const query = useGetServiceRequestLightListQuery({})
  const { found, search } = useRequestSearch(query.currentData ?? noRequests)

  // The tile and its arrow lead to the same path. The title joins number and text, as in
  // "SRL-265324655 - Coffee on the carpet".
  const renderTile = ({ id, serviceRequestNumber, title, createDateTime }: ServiceRequestLightItem) => {
    const path = getRequestPath(id)
    return (
      <Tile
        title={`${serviceRequestNumber} - ${title}`}
        to={path}
        description={formatMoment(createDateTime, currentLanguageCode)}
        actions={[
          {
            name: `Navigate to the detail of the request ${title}`,
            icon: <NavArrowRightIcon aria-hidden />,
            to: path,
          },
        ]}
      />
    )
  }
  return (
    <ListPage
      title={label('Ref: Service Requests')}
      hasBackLink={false}
      query={query}
      items={found}
      itemRenderer={renderTile}
      placeholders={<TilePlaceholders withoutImage withoutActions />}
      search={search}
      illustration={<ServiceRequestIllustration />}
      asideFirst
      actions={<Button onClick={startRequest}>{label('Ref: Request Service')}</Button>}
    />
  )
}

/**
 * RequestList is a component of its own, so its hooks, the query among them, don't run until
 * TutorialFirst renders it.
 */
export default function List() {
  return (
    <TutorialFirst tutorial={tutorial} returnPath={pagePaths.Module}>
      <RequestList />
    </TutorialFirst>
  )
}
