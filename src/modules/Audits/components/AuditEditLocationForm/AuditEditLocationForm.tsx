/*
 * Lets the user change the location, asset and asset name of an existing audit. `PlacePage` loads
 * the survey and shows a placeholder, an error page or the form. `PlaceForm` copies the place from
 * the survey into its fields and sends them under the survey's invite id. Success leads back to
 * the module's page, while a failure keeps the form open with its edits.
 */
import { useForm, useWatch } from 'react-hook-form'
import { useNavigate } from 'react-router'
import { AuditFormIllustration } from '@/assets/illustrations/AuditFormIllustration'
import { Card } from '@/components/molecules/Card/Card'
import { AnyNotLoaded } from '@/components/molecules/DataNotLoaded/AnyNotLoaded'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import type { Label } from '@/helpers/hooks/useLabel'
import { useUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { toast } from '@/telemetry/toast'
import {
  useGetAssetsQuery,
  useGetAuditLocationsQuery,
  useGetAuditSurveyQuery,
  useUpdateAuditInviteStateMutation,
} from '../../api/auditsApi'
import { pagePaths } from '../../config'
import { toastLook } from '../../helpers/toastLook'
import { useAuditsTranslation } from '../../hooks/useAuditsTranslation'
import type { AuditSurvey } from '../../types/audits'
import { FormColumns } from '../FormColumns/FormColumns'
import styles from '../FormFields/fields.module.css'
import { ItemSelect } from '../FormFields/ItemSelect'
import { ShortText } from '../FormFields/ShortText'
import { SurveyNotLoaded } from '../AuditNotice/SurveyNotLoaded'
import { FieldsPlaceholder } from './FieldsPlaceholder'

interface PlaceValues {
  locationId: string
  assetId: string
  assetName: string
}

/**
 * Missing values become empty strings. Choosing another location sets `assetId` to an empty string
 * too, so for an audit without an asset that doesn't count as a change of the asset.
 */
const toValues = ({ locationId, assetId, assetName }: AuditSurvey): PlaceValues => ({
  locationId: locationId ?? '',
  assetId: assetId ?? '',
  assetName: assetName ?? '',
})

function PlaceForm({ survey, label }: { survey: AuditSurvey; label: Label }) {
  const navigate = useNavigate()
  // The survey may be fetched again while the form is open. New values then flow into the fields,
  // except those the user has already edited.
  const { control, handleSubmit, setValue, formState } = useForm<PlaceValues>({
    values: toValues(survey),
    resetOptions: { keepDirtyValues: true },
  })
  // Has to be read during rendering: `formState` is a proxy that only tracks the properties read
  // there.
  const { isDirty } = formState
  const locationId = useWatch({ control, name: 'locationId' })
  const locations = useGetAuditLocationsQuery()
  // `currentData` is undefined while the assets of another location load, which keeps the asset
  // field disabled until there is something to choose.
  const assets = useGetAssetsQuery(locationId, { skip: !locationId })
  const [changeInvite, { isLoading, isError, reset }] = useUpdateAuditInviteStateMutation()
  useUnsentInput(isDirty)

  const submit = handleSubmit(async values => {
    // Unchanged values end here, without a request, a message or a change of page.
    if (!isDirty) return
    // The name comes from the loaded list. It is undefined if the list is missing or doesn't
    // contain the chosen id, and the change is sent all the same.
    const workOrderLocation = locations.data?.find(({ id }) => id === values.locationId)?.name
    const location = { ...values, workOrderId: survey.workOrderId, workOrderLocation }
    const { error } = await changeInvite({ id: survey.inviteId, location })
    if (error) return
    toast.success(label('Ref: Location changed'), toastLook)
    navigate(pagePaths.Module)
  })

  return (
    <FormColumns
      notices={
        <>
          {isError && <SendingFailed onDismiss={reset} />}
          <AnyNotLoaded queries={[locations, assets]} />
        </>
      }
      illustration={<AuditFormIllustration />}
      isLoading={isLoading}
      isValidForm={isDirty}
      onSubmit={submit}
      label={label}
    >
      <Card>
        <div className={styles.fields}>
          <ItemSelect
            {...{ control, label }}
            name="locationId"
            item="Location"
            missing="Ref: Location"
            items={locations.data}
            isWaiting
            onChange={() => setValue('assetId', '', { shouldDirty: true })}
          />
          <ItemSelect
            {...{ control, label }}
            name="assetId"
            item="Asset"
            items={assets.currentData}
            disabled={!assets.currentData?.length}
          />
          <ShortText control={control} name="assetName" text="Ref: Asset Name" label={label} />
        </div>
      </Card>
    </FormColumns>
  )
}

function PlacePage({ id }: { id: string }) {
  const label = useAuditsTranslation('AuditEditLocationForm')
  // Fetches on each mount, even if a survey is cached. The cached one fills the form meanwhile.
  const {
    data: survey,
    error,
    isFetching,
    refetch,
  } = useGetAuditSurveyQuery(id, {
    refetchOnMountOrArgChange: true,
  })
  const title = label('Ref: Change the location')
  // The error page appears only if there is nothing to show. A failed refetch leaves an open form
  // alone, and during a retry `isFetching` brings back the placeholder.
  if (!survey && !isFetching && error)
    return <SurveyNotLoaded title={title} error={error} onRetry={refetch} />
  return (
    <SimplePage title={title} backButtonCustomPath={pagePaths.Module} withNavBar={false}>
      {survey ? <PlaceForm survey={survey} label={label} /> : <FieldsPlaceholder />}
    </SimplePage>
  )
}

/** Moves an audit to another location or asset. */
export default function AuditEditLocationForm() {
  const { id } = usePathParams<'id'>()
  // The key mounts a new page for another id. Otherwise edits would carry over, and `data` would
  // still hold the former audit's survey while the next one loads.
  return <PlacePage key={id} id={id} />
}
