/*
 * Collects the details of a service request in a single form step. The values live in the parent's
 * form and changes go back through `handleChange`, so nothing is stored here. Typing a place,
 * picking a site and scanning an asset all go through `changePlace`, which also rebuilds the
 * location's title. On "Next", `goOn` saves the place once more and then leaves the step.
 */
import { InputRow } from '@/components/atoms/Form/InputRow'
import { Input } from '@/components/atoms/Input/Input'
import { Select } from '@/components/atoms/Select/Select'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { TitleTag } from '@/components/atoms/Title/Title'
import { RequestAttachments } from '@/components/molecules/Attachments/RequestAttachments'
import { Card } from '@/components/molecules/Card/Card'
import { AnyNotLoaded } from '@/components/molecules/DataNotLoaded/AnyNotLoaded'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { joinPlace } from '@/helpers/joinPlace'
import { getServiceRequestConfigurations } from '../../config'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import type { ServiceRequestForm } from '../../types/serviceRequestForm'
import { FormStepPage } from '../FormStepPage/FormStepPage'
import styles from '../FormStepPage/FormStepPage.module.css'
import { AssetScanner } from './AssetScanner'
import { useAssetCode } from './useAssetCode'
import { useRequestOptions } from './useRequestOptions'

interface ManualDescribeStepProps extends Pick<
  ServiceRequestForm,
  | 'title'
  | 'category'
  | 'description'
  | 'site'
  | 'buildingText'
  | 'roomText'
  | 'attachments'
  | 'isPlaceLocked'
  | 'readCode'
> {
  handleChange: (fields: Partial<ServiceRequestForm>) => void
  goToNext: () => void
}

/**
 * Read once, when the module loads. With `requestTypesFromApi`, picking a site in the form also
 * empties the category, so it has to be chosen again.
 */
const { requestTypesFromApi, qrScannerWhitelist } = getServiceRequestConfigurations()

/** The whole request on one form, for brands without a list of locations to choose from. */
export function ManualDescribe(props: ManualDescribeStepProps) {
  const { title, category, description, buildingText = '', roomText, isPlaceLocked = false } = props
  const { readCode, handleChange, goToNext } = props
  const label = useServiceRequestTranslation('ManualDescribe')
  // A code in the address takes precedence over the stored `readCode`, which is used only if this
  // is null or undefined.
  const codeInAddress = useQueryParams().get('code')
  const options = useRequestOptions(props.site, label)
  // `site` is an object with id and name, while `props.site` is the id held by the form. It can be
  // undefined although the form has an id, for example when the sites have failed to load.
  const { site, categoryOptions } = options
  // Another look-up of this code would replace the place that the user has settled.
  const settledCode = codeInAddress ?? readCode
  /** Keeps the summary's location right, as users may return there without "Next". */
  function changePlace(siteName: string | undefined, fields: Partial<ServiceRequestForm>) {
    // `fields` comes last so that new values win over the current ones. With building "A" and room
    // "1", a change to room "2" gives a title made from "A" and "2".
    const place = { buildingText, roomText, ...fields }
    const title = joinPlace(siteName, place.buildingText, place.roomText)
    // The location gets a title but no id, as it isn't taken from a list.
    handleChange({ ...fields, myLocation: { title } })
  }
  // The site's name comes from the look-up, because `site` still belongs to the form's values from
  // before this change. The returned function also serves the scanner beside the form.
  const scanAsset = useAssetCode(readCode, ({ siteId, buildingName, roomName }, siteName) =>
    changePlace(siteName, {
      site: siteId,
      buildingText: buildingName,
      roomText: roomName,
      // The building is required, so without one the user has to fill in the place.
      isPlaceLocked: Boolean(buildingName.trim()),
      readCode: settledCode,
    }),
  )
  // Stands below the hooks, as an early return above one of them would change how many run between
  // renders.
  if (options.areSitesLoading) return <LoadingPage />

  // The keys become part of the translation keys, so an empty title yields "Ref: Required field:
  // title". The room is absent because it is optional. A category counts only if it is among the
  // current options, so one left over from another site is reported as missing. Trimming makes
  // text of mere blanks count as empty.
  const isFilled = {
    title: title.trim(),
    site,
    category: categoryOptions.some(({ value }) => value === category),
    buildingText: buildingText.trim(),
    description: description.trim(),
  }
  // The messages keep the order of the object above, from title to description.
  const messages = Object.entries(isFilled)
    .filter(([, value]) => !value)
    .map(([name]) => label(`Ref: Required field: ${name}`))

  function goOn() {
    // Needed even if no place field was touched: without it, a user who changed none of them would
    // go on without a location title built from the shown site.
    changePlace(site?.name, {
      site: site?.id,
      // A locked place may be that of an earlier code.
      readCode: isPlaceLocked ? readCode : settledCode,
    })
    goToNext()
  }
  // An empty whitelist allows scanning for each site; otherwise the form's site has to be listed.
  const canScan = qrScannerWhitelist.length === 0 || qrScannerWhitelist.includes(props.site ?? '')
  return (
    <FormStepPage
      label={label}
      messages={messages}
      onNext={goOn}
      aside={canScan && <AssetScanner label={label} onScan={scanAsset} />}
    >
      <AnyNotLoaded queries={options.queries} />
      <Card title={{ children: label('Ref: Your request'), tag: TitleTag.H2 }}>
        <div className={styles.fields}>
          <Input
            inputLabel={label('Summary')}
            required
            value={title}
            onInputChange={title => handleChange({ title })}
          />
          <Select
            label={label('Ref: site')}
            required
            placeholder={label('Ref: Please select site')}
            options={options.siteOptions}
            value={site?.id}
            onChange={({ value, name }) =>
              changePlace(name, { site: value, ...(requestTypesFromApi && { category: '' }) })
            }
            // If the sites have failed to load, the asset's site isn't shown, and the user has to choose one.
            disabled={isPlaceLocked && Boolean(site)}
            noOptionsMessage={label('Ref: No options')}
          />
          <Select
            label={label('Ref: Request category')}
            required
            placeholder={label('Ref: Please select category')}
            options={categoryOptions}
            value={category}
            onChange={({ value }) => handleChange({ category: value })}
            disabled={options.areTypesLoading}
            noOptionsMessage={label('Ref: No options')}
          />
          <InputRow>
            <Input
              inputLabel={label('Ref: building')}
              required
              disabled={isPlaceLocked}
              value={buildingText}
              onInputChange={buildingText => changePlace(site?.name, { buildingText })}
            />
            <Input
              inputLabel={label('Ref: room')}
              disabled={isPlaceLocked}
              value={roomText}
              onInputChange={roomText => changePlace(site?.name, { roomText })}
            />
          </InputRow>
          <Textarea
            label={label('Ref: description field label')}
            required
            rows={5}
            value={description}
            onChange={(_event, description) => handleChange({ description })}
            comment={label('Ref: Description message')}
          />
          <RequestAttachments
            attachments={props.attachments}
            attach={attachments => handleChange({ attachments })}
          />
        </div>
      </Card>
    </FormStepPage>
  )
}
