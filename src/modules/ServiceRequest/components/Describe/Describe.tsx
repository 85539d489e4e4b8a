/*
 * Shows the form in which the user describes a service request, once a location is known. The step
 * keeps no values of its own: they arrive as props, and each edit goes back through handleChange,
 * so a field shows new input only when the owner renders again with it. Setup options decide which
 * of the optional fields appear. On each render getMissingFields turns the values into messages,
 * and FormStepPage calls goToNext only if there are none.
 */
import { Navigate } from 'react-router'
import { BuildingIcon } from '@/assets/icons/legacy/BuildingIcon'
import { EditionPhotoIcon } from '@/assets/icons/legacy/EditionPhotoIcon'
import { Input } from '@/components/atoms/Input/Input'
import { Select } from '@/components/atoms/Select/Select'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { AffectedPersonSelect } from '@/components/molecules/AffectedPersonSelect/AffectedPersonSelect'
import { RequestAttachments } from '@/components/molecules/Attachments/RequestAttachments'
import { Card } from '@/components/molecules/Card/Card'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { InputType } from '@/config/constants'
import { requestCategories } from '../../config'
import { useServiceRequestSetupOption } from '../../hooks/useServiceRequestSetupOption'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import type { ServiceRequestForm } from '../../types/serviceRequestForm'
import { SiteChangedNotice } from '../SiteChangedNotice/SiteChangedNotice'
import { FormStepPage } from '../FormStepPage/FormStepPage'
import styles from '../FormStepPage/FormStepPage.module.css'
import { getMissingFields } from './getMissingFields'

/**
 * Names just the form fields that this step reads. getRequestSteps spreads the whole form into the
 * props, so a further field has to be picked here before it can be used.
 */
interface DescribeStepProps extends Pick<
  ServiceRequestForm,
  | 'myLocation'
  | 'roomText'
  | 'title'
  | 'category'
  | 'description'
  | 'phoneNumber'
  | 'raisedFor'
  | 'attachments'
> {
  /**
   * Receives only the fields that changed, such as { title }, so the receiver has to merge them
   * into the form and not replace it.
   */
  handleChange: (fields: Partial<ServiceRequestForm>) => void
  /**
   * Not among the customProps of getRequestSteps, so whatever renders the step has to supply it.
   */
  goToNext: () => void
  /** Where to redirect users who have not chosen a location. */
  previousPath: string
  /**
   * Either false or undefined when it comes from getRequestSteps; it is passed on to the page
   * unchanged.
   */
  withNavBar?: boolean
  /** Whether a scanned code has just switched the user to another site. */
  isSiteChanged?: boolean
}

/**
 * Limits only what can be typed. getMissingFields does not look at the phone number, so an empty
 * one does not keep the user from continuing.
 */
const MAX_PHONE_LENGTH = 24

export function Describe(props: DescribeStepProps) {
  // The form's values are read from props itself, which also goes to getMissingFields as a whole.
  const { myLocation, roomText, handleChange, goToNext, previousPath, withNavBar, isSiteChanged } = props
  const label = useServiceRequestTranslation('Describe')
  // Decides both whether the category is shown and whether it is checked, so that a hidden field
  // can't block the form.
  const hasCategoryField = useServiceRequestSetupOption('DisplayCategorizationField')
  const hasPersonField = useServiceRequestSetupOption('enableAffectedPerson')
  // Works the other way round from the two options above: the phone number is shown unless this
  // one is set.
  const isPhoneNumberHidden = useServiceRequestSetupOption('hidePhoneNumber')

  // Either a chosen location or a text for the room is enough. With neither, for example when the
  // path is opened directly with an empty form, the user is sent back to choose. This return has
  // to stay below the hooks, since React needs them to run in the same order on every render.
  if (!myLocation && !roomText) {
    // Navigate displays nothing itself, so the loading page fills the screen until the redirect
    // takes effect. With replace, the back button does not return to this path, which would only
    // redirect again.
    return (
      <>
        <Navigate to={previousPath} replace />
        <LoadingPage />
      </>
    )
  }
  // The messages are computed anew on each render, so one disappears as soon as its field is
  // filled. The location card prefers the title of the chosen location: without one, a roomText of
  // "Room 12" is shown instead.
  return (
    <FormStepPage
      label={label}
      withNavBar={withNavBar}
      messages={getMissingFields(props, hasCategoryField, label)}
      onNext={goToNext}
    >
      {isSiteChanged && <SiteChangedNotice label={label} />}
      <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
        {label('your_request')}
      </Title>
      <Card
        icon={{ icon: BuildingIcon }}
        title={{ children: label('Ref: Your location'), size: TitleSize.BODYSDEFAULT }}
      >
        <p className="bodyMBold">{myLocation?.title ?? roomText}</p>
      </Card>
      <Card>
        <div className={styles.fields}>
          <Input
            inputLabel={label('Ref: Title')}
            required
            value={props.title}
            onInputChange={title => handleChange({ title })}
            data-testid="service-request-title"
          />
          {hasCategoryField && (
            <Select
              label={label('Ref: Request category')}
              required
              placeholder={label('Please select')}
              options={requestCategories.map(value => ({ value, label: label(value) }))}
              value={props.category}
              onChange={({ value }) => handleChange({ category: value })}
              data-testid="service-request-category"
            />
          )}
          <Textarea
            label={label('Ref: description field label')}
            required
            rows={5}
            value={props.description}
            onChange={(_event, description) => handleChange({ description })}
            comment={label('Ref: Description message')}
            data-testid="service-request-description"
          />
          <RequestAttachments
            attachments={props.attachments}
            attach={attachments => handleChange({ attachments })}
            fileUploaderConfig={{
              addButtonLabel: label('Ref: Add photos'),
              addButonIcon: EditionPhotoIcon,
            }}
          />
          {hasPersonField && (
            <AffectedPersonSelect
              raisedFor={props.raisedFor}
              onChange={raisedFor => handleChange({ raisedFor })}
              label={label}
              title={label('Ref: Affected person')}
              data-testid="service-request-affected-person"
            />
          )}
          {!isPhoneNumberHidden && (
            <Input
              inputLabel={label('phone_number')}
              inputType={InputType.TEL}
              inputmode="tel"
              autocomplete="tel"
              maxlength={MAX_PHONE_LENGTH}
              value={props.phoneNumber}
              onInputChange={phoneNumber => handleChange({ phoneNumber })}
              data-testid="service-request-phone-number"
            />
          )}
          <p className="bodySDefault">{label('Required fields info')}</p>
        </div>
      </Card>
    </FormStepPage>
  )
}
