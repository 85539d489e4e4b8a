/*
 * Renders the inputs of the login trouble form that the brand's configuration switches on. A field
 * without an entry in `formFields` is left out, and for the text, email and phone inputs the
 * entry's `required` decides whether they must be filled in. The order on the page is fixed here:
 * geography, full name, email, phone, then the other texts. Each input is bound to the `control`
 * that the page passes in, so the values and their validity belong to the page's form.
 */
import type { Control } from 'react-hook-form'
import { getRequiredFieldRules } from '@/components/atoms/Form/formHelpers'
import { HookFormSelect } from '@/components/atoms/HookFormSelect/HookFormSelect'
import { EmailInput } from '@/components/atoms/Input/EmailInput'
import { HookFormInput } from '@/components/atoms/Input/HookFormInput'
import { PhoneInput } from '@/components/atoms/Input/PhoneInput'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import type { Label } from '@/helpers/hooks/useLabel'
import { useGeographies } from '../../hooks/useGeographies'
import { useGeographyChange } from '../../hooks/useGeographyChange'
import { troubleLoggingInConfig, type TroubleLoggingInField } from '../../pageConfig'
import type { TroubleForm } from './troubleReport'

const { formFields } = troubleLoggingInConfig

interface TextField {
  name: TroubleLoggingInField
  /**
   * This and the other keys are looked up with `label` when the field is rendered, so the lists
   * below can be built once, outside any component.
   */
  labelKey: string
  /** The field's name in the message that it is required. */
  nameKey?: string
  placeholderKey?: string
  noteKey?: string
}

/**
 * Kept apart from `lastTexts` because the email and phone inputs are rendered between the two
 * lists.
 */
const firstTexts: TextField[] = [{ name: 'fullName', labelKey: 'Full name', nameKey: 'Ref: Full name' }]
const lastTexts: TextField[] = [
  { name: 'company', labelKey: 'Company', noteKey: 'Ref: Company field note' },
  {
    name: 'city',
    labelKey: 'Location',
    placeholderKey: 'Ref: Location field placeholder',
    noteKey: 'Ref: Location field note',
  },
  { name: 'whatVillage', labelKey: 'Ref: What village are you staying at?' },
  { name: 'employer', labelKey: 'Ref: Who is your employer?' },
  {
    name: 'comment',
    labelKey: 'Comment',
    placeholderKey: 'Ref: Comment field placeholder',
    noteKey: 'Ref: Comment field note',
  },
]

interface FieldsProps {
  control: Control<TroubleForm>
  label: Label
}

/**
 * Without a `nameKey`, the label's key also serves the required message: "company" uses "Company"
 * for both, while "fullName" is labelled "Full name" but named by "Ref: Full name" in the message.
 * An absent placeholder or note key is passed on as undefined and never reaches `label`.
 */
const TextFields = ({ fields, control, label }: FieldsProps & { fields: TextField[] }) =>
  fields
    .filter(({ name }) => formFields[name])
    .map(({ name, labelKey, nameKey = labelKey, placeholderKey, noteKey }) => (
      <HookFormInput
        key={name}
        control={control}
        name={name}
        inputLabel={label(labelKey)}
        placeholder={placeholderKey && label(placeholderKey)}
        inputMsg={noteKey && label(noteKey)}
        rules={formFields[name]?.required ? getRequiredFieldRules(label(nameKey), label) : undefined}
      />
    ))

/** The fields of the brand's form. */
export function TroubleFields({ control, label }: FieldsProps) {
  // As long as the list is empty, a notice with a retry takes the place of the select.
  const { geographies, refetch } = useGeographies()
  // Choosing a geography does more than fill the field: its code is handed on at once, before the
  // form is sent.
  const changeGeography = useGeographyChange()
  return (
    <>
      {formFields.geography && geographies.length === 0 && <DataNotLoaded onRetry={refetch} />}
      {formFields.geography && geographies.length > 0 && (
        <HookFormSelect
          control={control}
          name="geography"
          label={label('Ref: Geography')}
          placeholder={label('Please select')}
          options={geographies.map(({ name, code }) => ({ label: name, value: code }))}
          rules={getRequiredFieldRules(label('Ref: Geography'), label)}
          onChange={({ value }) => changeGeography(value)}
        />
      )}
      <TextFields fields={firstTexts} control={control} label={label} />
      {formFields.email && (
        <EmailInput
          control={control}
          name="email"
          labelFunc={label}
          inputLabel={label('Email')}
          required={formFields.email.required}
        />
      )}
      {formFields.phone && (
        <PhoneInput
          control={control}
          name="phone"
          labelFunc={label}
          inputLabel={label('Mobile phone')}
          required={formFields.phone.required}
        />
      )}
      <TextFields fields={lastTexts} control={control} label={label} />
    </>
  )
}
