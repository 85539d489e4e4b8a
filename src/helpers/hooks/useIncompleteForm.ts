import { useEffect } from 'react'
import type { FieldValues, UseFormReturn } from 'react-hook-form'
import { useLocation } from 'react-router'

/** For a navigation back to a form that can't be sent as it is. */
export const INCOMPLETE = { state: { isIncomplete: true } }

/** Has the form that the user was led back to say at once what it lacks. */
export function useIncompleteForm<Values extends FieldValues>({
  trigger,
}: Pick<UseFormReturn<Values>, 'trigger'>) {
  const { isIncomplete } = (useLocation().state ?? {}) as Partial<typeof INCOMPLETE.state>
  useEffect(() => {
    if (isIncomplete) void trigger(undefined, { shouldFocus: true })
  }, [isIncomplete, trigger])
}
