import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { reloadWithInputs } from '@/helpers/keptInput'
import { useLabel } from '@/helpers/hooks/useLabel'

/** Leaves it to the user when the page starts anew, because that may take what they typed. */
export function ReloadNotice() {
  const label = useLabel()
  return (
    <>
      <p>{label('Something went wrong, data not loaded')}</p>
      <Button look={ButtonLook.SECONDARY} onClick={reloadWithInputs}>
        {label('Ref: Reload')}
      </Button>
    </>
  )
}
