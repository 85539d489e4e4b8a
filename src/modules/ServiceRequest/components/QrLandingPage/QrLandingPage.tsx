/*
 * Reads the place and the optional survey link from the URL and leaves the rest to ScannedCode,
 * unless the link is invalid.
 */
import { useEffect } from 'react'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { useAppDispatch } from '@/store/hooks'
import { clearSiteIdBeforeChange } from '../../actions'
import { InvalidCode } from './InvalidCode'
import { readSurveyLink } from './readSurveyLink'
import { ScannedCode } from './ScannedCode'

/** The target of the link in a location's printed QR code. It doesn't require a login. */
export default function QrLandingPage() {
  const { siteId, locationId } = usePathParams<'siteId' | 'locationId'>()
  const surveyLink = readSurveyLink(useQueryParams().get('surveyLink'))
  const dispatch = useAppDispatch()
  // The outer function does nothing on mount; the dispatch is its cleanup and runs when the user
  // leaves the page.
  useEffect(() => () => void dispatch(clearSiteIdBeforeChange()), [dispatch])

  // Compared strictly, as undefined means a code without a survey, which is fine.
  if (surveyLink === false) return <InvalidCode />
  // The key remounts the component for another place, so its code gets a validation of its own.
  return (
    <ScannedCode key={`${siteId}/${locationId}`} place={{ siteId, locationId }} surveyLink={surveyLink} />
  )
}
