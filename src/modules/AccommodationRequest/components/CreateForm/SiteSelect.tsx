/*
 * Offers the sites that have rooms, as the form's `site` field. A failed query replaces the field
 * with a message and a retry button, and the rest of the form stays usable.
 */
import type { Control } from 'react-hook-form'
import { HookFormSelect } from '@/components/atoms/HookFormSelect/HookFormSelect'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import type { Label } from '@/helpers/hooks/useLabel'
import { hasFailed } from '@/helpers/screenQuery'
import { useGetAccommodationSitesListQuery } from '../../api/accommodationRequestApi'
import type { AccommodationRequestFormValues } from '../../types/requestForm'

interface SiteSelectProps {
  control: Control<AccommodationRequestFormValues>
  disabled: boolean
  label: Label
}

/** If the sites fail to load, the request is for the form's initial site. */
export function SiteSelect({ control, disabled, label }: SiteSelectProps) {
  // The summary calls the same query without arguments, so both share one cached answer.
  const query = useGetAccommodationSitesListQuery()
  if (hasFailed(query)) return <DataNotLoaded onRetry={query.refetch} />
  // While the sites load, the list of options is empty. The field stores the site's id, which the
  // summary turns back into a name.
  return (
    <HookFormSelect
      control={control}
      name="site"
      label={label('Ref: site')}
      options={(query.currentData ?? []).map(({ id, name }) => ({ value: id, label: name }))}
      disabled={disabled}
    />
  )
}
