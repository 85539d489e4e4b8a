/*
 * Logs the user out on a press. The home page opens only after the dispatched `logout` has
 * resolved to a truthy value; with a falsy one the user stays on the current page.
 */
import { useNavigate } from 'react-router'
import { Button } from '@/components/atoms/Button/Button'
import { useAppDispatch } from '@/store/hooks'
import { logout } from '../../actions/logout'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

export function LogoutButton() {
  const label = useCoreTranslation('LogoutButton')
  const dispatch = useAppDispatch()
  const navigate = useNavigate()
  return (
    <Button
      onClick={async () => {
        if (await dispatch(logout())) navigate(pagePaths.Home)
      }}
    >
      {label('logout', { textTransform: 'capitalize' })}
    </Button>
  )
}
