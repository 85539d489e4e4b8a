/*
 * Reads an encoded address from the URL and embeds that page in an iframe. One hook tells whether
 * the site's services contain the address, which decides the title and whether the page counts as
 * foreign; another adds a token for the site's vendors. Without a usable address or a session, the
 * user gets a notice with a way home.
 */
import { useNavigate } from 'react-router'
import { ExternalContentUnavailableIllustration } from '@/assets/illustrations/ExternalContentUnavailableIllustration'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { InfoMessage } from '@/components/molecules/InfoMessage/InfoMessage'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { PageWithIframe } from '@/components/templates/PageWithIframe/PageWithIframe'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { useAppSelector } from '@/store/hooks'
import { pagePaths } from '../../config'
import { hasTokens } from '../../helpers/tokensHelpers'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { decodeAddress } from './embeddedAddress'
import styles from './ExternalContentPage.module.css'
import { useEmbeddedAddress } from './useEmbeddedAddress'
import { useIsOfSite } from './useIsOfSite'

function NotAvailable() {
  const label = useCoreTranslation('ExternalContentPage')
  const navigate = useNavigate()
  return (
    <SimplePage hasBackLink={false}>
      <InfoMessage
        icon={<ExternalContentUnavailableIllustration />}
        iconClasses={styles.picture}
        title={label('Ref: External content not available')}
        button={
          <Button look={ButtonLook.SECONDARY} onClick={() => navigate(pagePaths.Home)}>
            {label('Go to home')}
          </Button>
        }
      />
    </SimplePage>
  )
}

/**
 * Embeds an outside page. Any link can open this page, so the title in its URL only counts for addresses that
 * the site's services contain; others are titled with their host.
 */
export default function ExternalContentPage() {
  const query = useQueryParams()
  // Undefined if the parameter is missing, cannot be decoded or is no http(s) address.
  const address = decodeAddress(query.get('url'))
  const isOfSite = useIsOfSite(address)
  const embeddedAddress = useEmbeddedAddress(address)
  // `hasTokens` takes nothing from the state. Inside a selector, it is asked again whenever the
  // store changes.
  const hasSession = useAppSelector(() => hasTokens())
  // Has to stay below the hooks, which must run on every render, even without an address.
  if (!address || !hasSession) return <NotAvailable />
  // Not known yet. Going on would treat a page of the site as foreign until the services are
  // there.
  if (isOfSite === undefined) return <LoadingPage />
  // `decodeAddress` has already parsed this address, so `new URL` does not throw. The host
  // includes a port, as in "v:8080".
  const title = isOfSite ? (query.get('title') ?? '') : new URL(address).host
  return <PageWithIframe title={title} iFrameUrl={embeddedAddress} isForeign={!isOfSite} hideBackButton />
}
