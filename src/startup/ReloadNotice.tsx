import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { reloadWithInputs } from '@/helpers/keptInput'
import { useLabel } from '@/helpers/hooks/useLabel'

/** Lets the user choose when to reload, because they may lose input. */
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
