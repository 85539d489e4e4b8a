import { WarningOutlinedIcon } from '@/assets/icons/legacy/WarningOutlinedIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import type { Label } from '@/helpers/hooks/useLabel'

/** Stands where a list would say that it is empty. */
export const getNotLoadedMessage = (label: Label, onRetry: () => unknown) => ({
  icon: <WarningOutlinedIcon aria-hidden />,
  title: label('Something went wrong, data not loaded'),
  button: (
    <Button look={ButtonLook.SECONDARY} onClick={onRetry}>
      {label('retry', { textTransform: 'capitalize' })}
    </Button>
  ),
})
