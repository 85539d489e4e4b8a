/*
 * Loads the locations of the site in the URL, prefills a request form with the scanned one, and
 * runs the form's steps in a tunnel that starts at the description. Entries from the draft are
 * laid over the prefilled values, so they survive the moves between steps. Until the locations are
 * there, a loading page or an error page with a retry takes the tunnel's place.
 */
import { useState } from 'react'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { Tunnel } from '@/components/molecules/Tunnel/Tunnel'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { useMatchedPath, usePathParams } from '@/helpers/routing/RouteSwitch'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { useGetLocationsQuery } from '../../api/serviceRequestTolvApi'
import { SERVICE_REQUEST_STEPS } from '../../config'
import { useRequestDraft } from '../../hooks/useRequestDraft'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import { defaultSR } from '../../types/serviceRequestForm'
import { getRequestSteps } from '../CreateTunnel/requestSteps'

/** Only the first URL of the flow has the parameter, so its value is kept for the later steps. */
function useIsSiteChanged() {
  const isInUrl = useQueryParams().get('isSiteChanged') === 'true'
  const [wasInUrl, setWasInUrl] = useState(isInUrl)
  // Setting state while rendering makes React render again at once, and the condition stops this
  // from looping. The value only ever goes from false to true: a later step without the parameter
  // gives isInUrl false, but wasInUrl stays true.
  if (isInUrl && !wasInUrl) setWasInUrl(true)
  return wasInUrl
}

/** The flow for a request at the location whose code the user has scanned. */
export default function QrCreateTunnel() {
  const label = useServiceRequestTranslation('QrCreateTunnel')
  const path = useMatchedPath()
  const { siteId, locationId } = usePathParams<'siteId' | 'locationId'>()
  const { user } = useLoginStatus()
  const isSiteChanged = useIsSiteChanged()
  const draft = useRequestDraft(path)
  const { currentData: locations, isFetching, refetch } = useGetLocationsQuery({ siteId })

  // A retry after a failure shows the loading page again, whereas a refetch with locations at hand
  // leaves the tunnel mounted.
  if (!locations && isFetching) return <LoadingPage />
  if (!locations) {
    return (
      <NoticePage
        type={NoticeType.ERROR}
        title={label('Something went wrong, data not loaded')}
        withNavBar={false}
        actions={[{ label: label('retry', { textTransform: 'capitalize' }), action: () => void refetch() }]}
      />
    )
  }

  // The order of the spreads matters: defaults come first, then the values from the code and the
  // user, and the draft last. An id that isn't among the locations leaves myLocation undefined.
  const form = {
    ...defaultSR,
    site: siteId,
    myLocation: locations.find(({ id }) => id === locationId),
    phoneNumber: user.mobile ?? '',
    ...draft.entries,
  }
  const steps = getRequestSteps({
    path,
    label,
    form,
    draft,
    pathToLocate: '',
    previousPath: corePaths.Home,
    withNavBar: false,
    isSiteChanged,
  })
  return <Tunnel steps={Object.values(steps)} startStepId={SERVICE_REQUEST_STEPS.DESCRIBE} exitToPath="" />
}
