import { useState } from 'react'
import { useLabel } from '@/helpers/hooks/useLabel'

/** The messages for empty required fields, which a form shows once its user has tried to submit it. */
export function useMissingMarks() {
  const label = useLabel()
  const [areShown, setAreShown] = useState(false)
  return {
    areShown,
    show: () => setAreShown(true),
    /** The message for the field of this name, if it `isMissing`. */
    mark: (name: string, isMissing: boolean) =>
      areShown && isMissing ? label('Ref: Input required', { replace: { input_name: name } }) : undefined,
  }
}
