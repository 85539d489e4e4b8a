/*
 * Opens a site from a shared link. useSharedSite works with the site code from the path and
 * returns an action, which this page turns into a redirect to the login, an error page or a
 * loading page. The login gets the link's own path in its state, so that the way back is known.
 */
import { useState } from 'react'
import { generatePath, Navigate, useNavigate } from 'react-router'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { ERROR_CODES } from '@/config/constants'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { DefaultErrorPage } from '../GenericErrorPage/DefaultErrorPage'
import GenericErrorPage from '../GenericErrorPage/GenericErrorPage'
import { ActionType } from './SharePage.types'
import { useSharedSite } from './useSharedSite'

function InvalidLink() {
  const label = useCoreTranslation('SharePage')
  const navigate = useNavigate()
  const { isLoggedIn } = useLoginStatus()
  const selectSite = {
    label: label('Ref: Select a site'),
    // Replaces the entry in the history, so going back doesn't lead to the invalid link again.
    action: () => navigate(pagePaths.Sites, { replace: true }),
    look: 'primary' as const,
  }
  return (
    <GenericErrorPage
      title={label('Something went wrong')}
      errors={[ERROR_CODES.SITE_LINK_INVALID]}
      actions={[selectSite]}
      withNavbar={isLoggedIn}
    />
  )
}

/** The target of a site's shared link. */
export default function SharePage() {
  const { siteCode } = usePathParams<'siteCode'>()
  const action = useSharedSite(siteCode)
  // The initializer runs once per mount, so the error keeps its id when the page renders again.
  const [errorId] = useState(() => crypto.randomUUID())
  switch (action) {
    case ActionType.GO_TO_LOGIN:
      return (
        <Navigate
          to={pagePaths.Login}
          replace
          state={{ from: generatePath(pagePaths.Share, { siteCode }) }}
        />
      )
    case ActionType.NOT_FOUND:
      return <InvalidLink />
    case ActionType.REQUEST_ERROR:
      return <DefaultErrorPage errorId={errorId} />
    // Covers the remaining actions, so the user sees the loading page for as long as none of the
    // cases above applies.
    default:
      return <LoadingPage />
  }
}
