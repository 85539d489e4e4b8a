/*
 * Renders the buttons below a notice. The one that leads to the module's page is always there,
 * while the retry button needs `onRetry`; a caller with nothing to repeat leaves it out and gets a
 * single button.
 */
import { useNavigate } from 'react-router'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import type { Label } from '@/helpers/hooks/useLabel'
import { pagePaths } from '../../config'

export function BackToList({ label, onRetry }: { label: Label; onRetry?: () => unknown }) {
  const navigate = useNavigate()
  return (
    <ActionsBar.Static>
      {onRetry && <Button onClick={onRetry}>{label('retry', { textTransform: 'capitalize' })}</Button>}
      <Button look={ButtonLook.SECONDARY} onClick={() => navigate(pagePaths.Module)}>
        {label('Ref: Back to Audit list')}
      </Button>
    </ActionsBar.Static>
  )
}
