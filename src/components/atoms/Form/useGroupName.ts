import { useLabel } from '@/helpers/hooks/useLabel'

/** Names a group of choices. Groups have no state that says "required", so their name does. */
export function useGroupName(name: string | undefined, isRequired = false) {
  const label = useLabel()
  return name && isRequired
    ? { 'aria-label': label('Ref: Input required', { replace: { input_name: name } }), 'data-required': true }
    : { 'aria-label': name }
}
