import { useEffect } from 'react'
import type { FieldValues, UseFormReturn } from 'react-hook-form'
import { useLocation } from 'react-router'

/** Navigation options for the way back to a form that is incomplete. */
export const INCOMPLETE = { state: { isIncomplete: true } }

/** Validates a form that was opened with `INCOMPLETE` at once, so that it shows what is missing. */
export function useIncompleteForm<Values extends FieldValues>({
  trigger,
}: Pick<UseFormReturn<Values>, 'trigger'>) {
  const { isIncomplete } = (useLocation().state ?? {}) as Partial<typeof INCOMPLETE.state>
  useEffect(() => {
    if (isIncomplete) void trigger(undefined, { shouldFocus: true })
  }, [isIncomplete, trigger])
}
