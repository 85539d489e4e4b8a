/*
 * Joins the person search with the common select and reports the picked person to the owner, who
 * holds the selection. While `raisedFor` has an empty `value`, the signed-in user is only
 * displayed: `onChange` isn't called for it, so the owner must handle the empty value itself.
 */
import { highlightOptionLabel } from '@/components/atoms/Select/highlightOptionLabel'
import { Select } from '@/components/atoms/Select/Select'
import type { SelectControlProps } from '@/components/atoms/Select/SelectControl'
import { type AffectedPersonOption, renderAffectedPersonName } from '@/helpers/affectedPerson'
import { useAffectedPersonSearch } from '@/helpers/hooks/useAffectedPersonSearch'
import type { Label } from '@/helpers/hooks/useLabel'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'

interface AffectedPersonSelectProps extends Pick<
  SelectControlProps<AffectedPersonOption>,
  'openMenuOnFocus' | 'data-testid'
> {
  title: string
  /** Without a `value`, the select shows the signed-in user. */
  raisedFor: AffectedPersonOption
  onChange: (person: AffectedPersonOption) => void
  label: Label
}

/** Selects the person of the site whom a request is for. */
export function AffectedPersonSelect({
  title,
  raisedFor,
  onChange,
  label,
  ...select
}: AffectedPersonSelectProps) {
  const { firstName, lastName, email, contactId = '' } = useLoginStatus().user
  const search = useAffectedPersonSearch(label)
  const user = {
    value: contactId,
    label: renderAffectedPersonName(firstName, lastName, email, label, true, true),
  }
  // Props from the caller come after those of the search and win over them. Inside `onChange`,
  // `label` is the option's text and hides the function of that name; other fields of the option
  // are not passed on.
  return (
    <Select
      {...search}
      {...select}
      label={title}
      placeholder={label('Please select')}
      value={raisedFor.value ? raisedFor : user}
      formatOptionLabel={highlightOptionLabel}
      onChange={({ value, label }) => onChange({ value, label })}
    />
  )
}
