import { useAppDispatch } from '@/store/hooks'
import { logout } from '../../actions/logout'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { NotLoadedPage } from '../NotLoadedPage/NotLoadedPage'

/** Shown when the user's data has failed to load. The session is kept for a retry. */
export function SessionUnavailable({ onRetry }: { onRetry: () => void }) {
  const label = useCoreTranslation('SessionUnavailable')
  const dispatch = useAppDispatch()
  const exit = {
    label: label('logout', { textTransform: 'capitalize' }),
    action: () => dispatch(logout()),
  }
  return <NotLoadedPage onRetry={onRetry} exit={exit} />
}
