/*
 * Shows the buttons below the account page: logout for everybody, registration for guests, and
 * support where the configuration provides a contact. Each button leaves the page or opens the
 * mail program, and nothing is kept here.
 */
import { useLocation, useNavigate } from 'react-router'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { openUrl } from '@/helpers/misc/urls'
import { useAppDispatch } from '@/store/hooks'
import { logout } from '../../actions/logout'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { getAccountPageConfig } from '../../pageConfig'

export function AccountActions({ isGuest }: { isGuest: boolean }) {
  const label = useCoreTranslation('AccountPage')
  const dispatch = useAppDispatch()
  const navigate = useNavigate()
  // Handed to the guest registration as navigation state, so that page can tell where the user
  // came from.
  const from = useLocation()
  const { supportCTA } = getAccountPageConfig({ shouldDisplayTermsOfSalesLink: false })

  // The navigation is passed to `logout` as a callback, so that `logout` decides when it happens.
  const leave = () => dispatch(logout(() => navigate(pagePaths.Home)))
  return (
    <>
      <Button look={ButtonLook.SECONDARY} onClick={leave}>
        {label('logout', { textTransform: 'capitalize' })}
      </Button>
      {isGuest && (
        <Button
          look={ButtonLook.SECONDARY}
          onClick={() => navigate(pagePaths.GuestRegistration, { state: { from } })}
        >
          {label('Ref: Register or login')}
        </Button>
      )}
      {supportCTA.display && supportCTA.contact && (
        <Button look={ButtonLook.TERTIARY} onClick={() => openUrl(`mailto:${supportCTA.contact}`, '_self')}>
          {label('Ref: Support')}
        </Button>
      )}
    </>
  )
}
