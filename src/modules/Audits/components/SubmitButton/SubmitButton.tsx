import { Button } from '@/components/atoms/Button/Button'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import type { Label } from '@/helpers/hooks/useLabel'

interface SubmitButtonProps {
  isLoading: boolean
  isValidForm?: boolean
  /** The screen's text lookup. */
  label: Label
}

/** Sends the form that it stands in. */
export const SubmitButton = ({ isLoading, isValidForm = true, label }: SubmitButtonProps) => (
  <ActionsBar>
    <Button type="submit" loading={isLoading} disabled={isLoading || !isValidForm}>
      {label('Ref: submit')}
    </Button>
  </ActionsBar>
)
