/*
 * Ends a new request with thanks and a button that clears the draft and goes home. Between them
 * stands a card for the app store, drawn only if both the store's address and its image are known
 * for this brand and system.
 */
import { useNavigate } from 'react-router'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ActionCard } from '@/components/molecules/ActionCard/ActionCard'
import { ResultHeading } from '@/components/templates/ResultColumns/ResultHeading'
import { SuccessPage } from '@/components/templates/SuccessPage/SuccessPage'
import { isIosMobile } from '@/helpers/isIosMobile'
import { getAppName } from '@/helpers/misc/brand'
import { openUrl } from '@/helpers/misc/urls'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { getAppStoreImagePath, getAppStoreUrl } from '../../helpers/appStore'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'

interface SuccessStepProps {
  clearDraft?: () => void
  withNavBar?: boolean
}

/**
 * Returns the exact keys of the store table in `appStore`. Any other system gives an empty string,
 * which has no entry there, so a desktop browser gets no card.
 */
function getSystemName() {
  if (isIosMobile() || /iPhone|iPod/.test(navigator.userAgent)) return 'iOS'
  return navigator.userAgent.includes('Android') ? 'Android' : ''
}

/** Also advertises the phone app to users of a phone's browser. */
export function Success({ clearDraft, withNavBar }: SuccessStepProps) {
  const label = useServiceRequestTranslation('Success')
  const navigate = useNavigate()
  // Undefined inside the phone app as well as for brands without a store page, while the image
  // depends on the brand alone. That is why the card checks both.
  const storeUrl = getAppStoreUrl(getAppName(), getSystemName())
  const storeImage = getAppStoreImagePath(getAppName())

  // The draft is cleared before the navigation starts. Callers without `clearDraft` just navigate.
  function goHome() {
    clearDraft?.()
    navigate(corePaths.Home)
  }
  return (
    <SuccessPage withNavBar={withNavBar}>
      <ResultHeading>{label('thank you', { textTransform: 'capitalize' })}</ResultHeading>
      <p>{label('Ref: Body')}</p>
      {storeUrl && storeImage && (
        <ActionCard
          text={label('Ref: Download app title')}
          subText={label('Ref: Download app subtitle')}
          image={<img src={storeImage} alt="" />}
          buttonText={label('Ref: Download app button')}
          onActionButtonClick={() => void openUrl(storeUrl)}
          data-testid="download-the-app"
        />
      )}
      <Button look={ButtonLook.SECONDARY} fullWidth onClick={goHome} data-testid="button-action-go-home">
        {label('Back to service requests')}
      </Button>
    </SuccessPage>
  )
}
