import { useLabel } from '@/helpers/hooks/useLabel'

/** The attributes that name a group of choices. ARIA has no required state for groups, so the name says it. */
export function useGroupName(name: string | undefined, isRequired = false) {
  const label = useLabel()
  return name && isRequired
    ? { 'aria-label': label('Ref: Input required', { replace: { input_name: name } }), 'data-required': true }
    : { 'aria-label': name }
}
