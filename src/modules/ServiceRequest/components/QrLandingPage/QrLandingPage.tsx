import { use, useEffect } from 'react'
import { i18n } from '@/languages/i18n'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { useAppDispatch } from '@/store/hooks'
import { clearSiteIdBeforeChange } from '../../actions'
import { moduleId } from '../../config'
import { InvalidCode } from './InvalidCode'
import { readSurveyLink } from './readSurveyLink'
import { ScannedCode } from './ScannedCode'

const textsReady = i18n.loadNamespace(moduleId)

/** Where the link in a location's printed code arrives, also for who is not signed in. */
export default function QrLandingPage() {
  use(textsReady)
  const { siteId, locationId } = usePathParams<'siteId' | 'locationId'>()
  const surveyLink = readSurveyLink(useQueryParams().get('surveyLink'))
  const dispatch = useAppDispatch()
  useEffect(() => () => void dispatch(clearSiteIdBeforeChange()), [dispatch])

  if (surveyLink === false) return <InvalidCode />
  return (
    <ScannedCode key={`${siteId}/${locationId}`} place={{ siteId, locationId }} surveyLink={surveyLink} />
  )
}
