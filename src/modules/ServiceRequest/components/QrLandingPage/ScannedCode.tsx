/*
 * Turns the outcome of useCodeCheck into a page or a redirect. A valid code leads to the landing
 * content, or straight on to the form if the user has just come back from the login. Where the
 * user's data is the obstacle, the home page takes over, and the place is stored for a return only
 * if that data failed to load.
 */
import { useEffect, useEffectEvent } from 'react'
import { generatePath, Navigate, useNavigate } from 'react-router'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { history } from '@/helpers/history'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { NotLoadedPage } from '@/modules/Core/components/NotLoadedPage/NotLoadedPage'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { pagePaths } from '../../config'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import { InvalidCode } from './InvalidCode'
import { LandingContent } from './LandingContent'
import { type ScannedPlace, useCodeCheck } from './useCodeCheck'

interface ScannedCodeProps {
  place: ScannedPlace
  surveyLink?: string
}

/**
 * After the login, continues to the request form. The current URL is replaced first: going back to it would
 * redirect to the form again.
 */
function ContinueToRequest({ place, isSiteChanged }: { place: ScannedPlace; isSiteChanged: boolean }) {
  // As an effect event it reads the current props, while the effect below runs on mount only and
  // so doesn't add history entries on later renders.
  const goOn = useEffectEvent(() => {
    // The user has returned, so the stored path has served its purpose.
    localStorage.removeItem(LOCAL_STORAGE_KEYS.RETURN_URL)
    history.replace(generatePath(pagePaths.QrLandingPage, { ...place }))
    // QrCreateTunnel reads this parameter from the first URL of the flow, because the landing page
    // with its own notice is skipped here.
    history.push(`${generatePath(pagePaths.QrCreate, { ...place })}?isSiteChanged=${isSiteChanged}`)
  })
  useEffect(() => goOn(), [])
  return <LoadingPage />
}

/** The home page can reload the user's data, and then returns here. */
function RetryAtHome({ place }: { place: ScannedPlace }) {
  const rememberPlace = useEffectEvent(() =>
    localStorage.setItem(LOCAL_STORAGE_KEYS.RETURN_URL, generatePath(pagePaths.QrLandingPage, { ...place })),
  )
  useEffect(() => rememberPlace(), [])
  // Replaces the entry of the scanned code, so that going back doesn't lead to this redirect
  // again.
  return <Navigate to="/home" replace />
}

export function ScannedCode({ place, surveyLink }: ScannedCodeProps) {
  // The parameter's presence with any non-empty value counts, not what it says.
  const isRedirected = Boolean(useQueryParams().get('redirected'))
  const label = useServiceRequestTranslation('QrLandingPage')
  const navigate = useNavigate()
  const check = useCodeCheck(place)
  switch (check.outcome) {
    case 'checking':
      return <LoadingPage />
    case 'invalid':
      return <InvalidCode />
    case 'unanswered':
      return (
        <NotLoadedPage
          onRetry={check.retry}
          exit={{ label: label('Go to home'), action: () => navigate(corePaths.Home) }}
        />
      )
    // The user's data didn't fail to load but has no site, so returning here would change nothing
    // and the place isn't stored.
    case 'withoutSite':
      return <Navigate to="/home" replace />
    case 'unreachable':
      return <RetryAtHome place={place} />
    // Signed-out users see the page without a validation; it follows after the login.
    case 'stranger':
      return <LandingContent place={place} surveyLink={surveyLink} />
    case 'valid':
      // Without this distinction, a user who chose to create a request before the login would have
      // to choose it again.
      return isRedirected ? (
        <ContinueToRequest place={place} isSiteChanged={check.isSiteChanged} />
      ) : (
        <LandingContent place={place} surveyLink={surveyLink} isSiteChanged={check.isSiteChanged} />
      )
  }
}
