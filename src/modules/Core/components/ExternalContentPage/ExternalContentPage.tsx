import { useNavigate } from 'react-router'
import { ExternalContentUnavailableIllustration } from '@/assets/illustrations/ExternalContentUnavailableIllustration'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { InfoMessage } from '@/components/molecules/InfoMessage/InfoMessage'
import { PageWithIframe } from '@/components/templates/PageWithIframe/PageWithIframe'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import styles from './ExternalContentPage.module.css'
import { useEmbeddedAddress } from './useEmbeddedAddress'

function NotAvailable({ title }: { title: string }) {
  const label = useCoreTranslation('ExternalContentPage')
  const navigate = useNavigate()
  return (
    <SimplePage title={title} hasBackLink={false}>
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

/** Shows an outside page of the site's services inside the app. */
export default function ExternalContentPage() {
  const title = useQueryParams().get('title') ?? ''
  const address = useEmbeddedAddress()
  if (!address) return <NotAvailable title={title} />
  return <PageWithIframe title={title} iFrameUrl={address} hideBackButton />
}
