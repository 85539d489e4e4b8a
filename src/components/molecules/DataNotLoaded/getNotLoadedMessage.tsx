import { WarningOutlinedIcon } from '@/assets/icons/legacy/WarningOutlinedIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import type { Label } from '@/helpers/hooks/useLabel'

/** The props of an `InfoMessage` with a retry button, for a list that failed to load. */
export const getNotLoadedMessage = (label: Label, onRetry: () => unknown) => ({
  icon: <WarningOutlinedIcon aria-hidden />,
  title: label('Something went wrong, data not loaded'),
  button: (
    <Button look={ButtonLook.SECONDARY} onClick={onRetry}>
      {label('retry', { textTransform: 'capitalize' })}
    </Button>
  ),
})
