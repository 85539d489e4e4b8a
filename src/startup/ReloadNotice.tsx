import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { useLabel } from '@/helpers/hooks/useLabel'

/** Leaves it to the user when the page starts anew, because that would take what they typed. */
export function ReloadNotice() {
  const label = useLabel()
  return (
    <>
      <p>{label('Something went wrong, data not loaded')}</p>
      <Button look={ButtonLook.SECONDARY} onClick={() => window.location.reload()}>
        {label('Ref: Reload')}
      </Button>
    </>
  )
}
