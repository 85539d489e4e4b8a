import { FormProvider, useForm } from 'react-hook-form'
import { useLocation, useNavigate } from 'react-router'
import { AuditFormIllustration } from '@/assets/illustrations/AuditFormIllustration'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import type { Label } from '@/helpers/hooks/useLabel'
import { useUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { isOnPages } from '@/helpers/keptInput'
import { toast } from '@/telemetry/toast'
import { useGetAuditLocationsQuery, useUpdateAuditInviteStateMutation } from '../../api/auditsApi'
import { FormColumns } from '../../components/FormColumns/FormColumns'
import { PlaceFields } from '../../components/FormFields/PlaceFields'
import { pagePaths } from '../../config'
import { toastLook } from '../../helpers/toastLook'
import type { AuditSurvey } from '../../types/Audits'
import type { AuditEditLocationFormValues } from './AuditEditLocationForm.types'

const toValues = ({ locationId, assetId, assetName }: AuditSurvey): AuditEditLocationFormValues => ({
  locationId: locationId ?? '',
  assetId: assetId ?? '',
  assetName: assetName ?? '',
})

export function PlaceForm({ survey, label }: { survey: AuditSurvey; label: Label }) {
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const form = useForm({ values: toValues(survey), resetOptions: { keepDirtyValues: true } })
  const { isDirty } = form.formState
  const { data: locations } = useGetAuditLocationsQuery()
  const [changeInvite, { isLoading, isError, reset }] = useUpdateAuditInviteStateMutation()
  useUnsentInput(isDirty)

  const submit = form.handleSubmit(async values => {
    if (!isDirty) return
    const workOrderLocation = locations?.find(({ id }) => id === values.locationId)?.name
    const location = { ...values, workOrderId: survey.workOrderId, workOrderLocation }
    const { error } = await changeInvite({ id: survey.inviteId, location })
    const isStillHere = isOnPages(pathname)
    if (!error) toast.success(label('Ref: Location changed'), toastLook)
    else if (!isStillHere) toast.error(label('Something went wrong'), toastLook)
    if (!error && isStillHere) navigate(pagePaths.Module)
  })

  return (
    <FormColumns
      notices={isError && <SendingFailed onDismiss={reset} />}
      illustration={<AuditFormIllustration />}
      isLoading={isLoading}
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
