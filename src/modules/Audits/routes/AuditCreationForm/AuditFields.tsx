/*
 * Shows the place fields followed by two dependent choices: a stream, and an audit from that
 * stream. The chosen stream is the argument of the audits query, and a change of stream empties
 * the chosen audit. It must be rendered inside the `FormProvider` of the creation form.
 */
import { useFormContext, useWatch } from 'react-hook-form'
import type { Label } from '@/helpers/hooks/useLabel'
import { useGetAuditsQuery, useGetStreamsQuery } from '../../api/auditsApi'
import { ItemSelect } from '../../components/FormFields/ItemSelect'
import { PlaceFields } from '../../components/FormFields/PlaceFields'
import type { AuditCreationFormValues } from './AuditCreationForm.types'

export function AuditFields({ label }: { label: Label }) {
  const { control, getValues, setValue } = useFormContext<AuditCreationFormValues>()
  // Watching renders the fields again when the stream changes, which gives the audits query its
  // new argument. While the stream is still empty, that query is skipped.
  const streamId = useWatch({ control, name: 'streamId' })
  const streams = useGetStreamsQuery()
  const audits = useGetAuditsQuery(streamId, { skip: !streamId })

  // An audit chosen under the former stream may not be in the new list, and would otherwise be
  // sent unseen. If none is chosen, the form is left untouched.
  const emptyAudit = () => {
    if (getValues('auditId')) setValue('auditId', '')
  }

  return (
    <PlaceFields opensEarly otherQueries={[streams, audits]} label={label}>
      <ItemSelect
        {...{ control, label }}
        name="streamId"
        item="Audit Stream Type"
        missing="Ref: Audit Stream Type"
        list={streams}
        onChange={emptyAudit}
      />
      <ItemSelect
        {...{ control, label }}
        name="auditId"
        item="Audit"
        missing="Ref: Audit error"
        list={audits}
        isDependent
      />
    </PlaceFields>
  )
}
