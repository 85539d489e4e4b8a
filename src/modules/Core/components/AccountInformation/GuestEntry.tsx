/*
 * Lets a visitor go on without an account: a tap registers a guest for the current geo code and
 * then opens the home page. The mutation state drives the button's loading look and the failure
 * notice.
 */
import { useNavigate } from 'react-router'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Divider } from '@/components/atoms/Divider/Divider'
import { Card } from '@/components/molecules/Card/Card'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { watchCaller } from '@/helpers/watchCaller'
import { useRegisterGuestUserMutation } from '../../api/guestUser/guestUserApi'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

export function GuestEntry() {
  const label = useCoreTranslation('OnboardingAccountInformation')
  const navigate = useNavigate()
  const { currentGeoCode } = useGeoCode()
  // `reset` returns the mutation to its initial state, which clears `isError` and thereby removes
  // the notice.
  const [registerGuest, { isLoading, isError, reset }] = useRegisterGuestUserMutation()

  async function enter() {
    // Must be taken before the request, so that it stands for the page on which the button was
    // tapped.
    const caller = watchCaller()
    const { data } = await registerGuest({ currentGeoCode })
    // The mutation resolves without `data` when it fails, so the user stays here and sees the
    // notice. Someone who has left the page meanwhile isn't pulled to the home page.
    if (data && caller.isOnPage()) navigate(pagePaths.Home, { replace: true })
  }
  return (
    <>
      {isError && <SendingFailed onDismiss={reset} />}
      <Card>
        <Button look={ButtonLook.SECONDARY} fullWidth loading={isLoading} onClick={enter}>
          {label('Continue as guest')}
        </Button>
      </Card>
      <Divider>{label('or')}</Divider>
    </>
  )
}
