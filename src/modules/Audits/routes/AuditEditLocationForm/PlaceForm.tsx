/*
 * Changes the location and asset of an existing invite. The survey supplies the default values,
 * and kept input from an earlier visit is laid over them after mounting. Values that differ from
 * the survey are kept, and on submit they go through `sendKept` to the mutation. Once they are
 * sent, the module's main page opens.
 */
import { useEffect, useEffectEvent } from 'react'
import { FormProvider, useForm } from 'react-hook-form'
import { useLocation, useNavigate } from 'react-router'
import { AuditFormIllustration } from '@/assets/illustrations/AuditFormIllustration'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { useFormChanges } from '@/helpers/hooks/useFormChanges'
import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { useKeptSending } from '@/helpers/hooks/useKeptSending'
import type { Label } from '@/helpers/hooks/useLabel'
import { isDeepEqual } from '@/helpers/isDeepEqual'
import { toast } from '@/telemetry/toast'
import { useGetAuditLocationsQuery, useUpdateAuditInviteStateMutation } from '../../api/auditsApi'
import { FormColumns } from '../../components/FormColumns/FormColumns'
import { PlaceFields } from '../../components/FormFields/PlaceFields'
import { pagePaths } from '../../config'
import { toastLook } from '../../helpers/toastLook'
import type { AuditSurvey } from '../../types/Audits'
import type { AuditEditLocationFormValues } from './AuditEditLocationForm.types'

/**
 * Missing members become empty strings, so that an untouched form equals the survey in the
 * comparison below.
 */
const toValues = ({ locationId, assetId, assetName }: AuditSurvey): AuditEditLocationFormValues => ({
  locationId: locationId ?? '',
  assetId: assetId ?? '',
  assetName: assetName ?? '',
})

export function PlaceForm({ survey, label }: { survey: AuditSurvey; label: Label }) {
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const input = useKeptInput<AuditEditLocationFormValues>(pathname)
  const place = toValues(survey)
  // When a newer survey arrives, the fields that the user has not changed follow it, and the
  // changed ones keep their values.
  const form = useForm({ values: place, resetOptions: { keepDirtyValues: true } })
  // Reading `isDirty` while rendering subscribes to it. `submit` and the button both rely on its
  // being current.
  const { isDirty } = form.formState
  const { data: locations } = useGetAuditLocationsQuery()
  const [changeInvite] = useUpdateAuditInviteStateMutation()
  const { sendKept, isSending, hasFailed, dismissFailure } = useKeptSending(input, {
    show: isSent => {
      if (isSent) navigate(pagePaths.Module)
    },
    failureText: label('Something went wrong'),
  })

  // The defaults must remain those of the survey. With 'A' in the survey and 'B' kept, the form
  // shows 'B' and is dirty. If 'B' became the default, the form would count as unchanged and
  // `submit` would do nothing.
  const resume = useEffectEvent(() => form.reset({ ...place, ...input.entries }, { keepDefaultValues: true }))
  // Runs on mounting only: a later reset would put kept entries over what the user has entered
  // since.
  useEffect(() => resume(), [])
  useFormChanges(form, values => {
    // Values that are back at the survey's are no change, so there is nothing to keep.
    if (isDeepEqual(values, place)) input.restart()
    else input.change(values)
  })

  const submit = form.handleSubmit(async values => {
    if (!isDirty) return
    // The name is undefined if the locations have not loaded or do not contain the chosen id.
    const workOrderLocation = locations?.find(({ id }) => id === values.locationId)?.name
    // The work order is no field of the form, so its id comes from the survey. `toInviteChanges`
    // takes it out again for display.
    const location = { ...values, workOrderId: survey.workOrderId, workOrderLocation }
    await sendKept(async () => {
      const result = await changeInvite({ id: survey.inviteId, location })
      // Success is the absence of an error here, as an answer to a change may come without data.
      if (!result.error) toast.success(label('Ref: Location changed'), toastLook)
      return result
    })
  })

  return (
    <FormColumns
      notices={hasFailed && <SendingFailed onDismiss={dismissFailure} />}
      illustration={<AuditFormIllustration />}
      isLoading={isSending}
      isValidForm={isDirty}
      onSubmit={submit}
      label={label}
    >
      <FormProvider {...form}>
        <PlaceFields label={label} />
      </FormProvider>
    </FormColumns>
  )
}
