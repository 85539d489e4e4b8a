/*
 * Renders the input fields of a new request and joins two ways of holding their values. The text
 * fields and the category select are tied to React Hook Form through control, while the affected
 * person and the attachments are read from the draft and written back with its change function,
 * because Fields leaves those two out. Setup options decide whether the category and the affected
 * person appear.
 */
import type { Control } from 'react-hook-form'
import { getRequiredFieldRules } from '@/components/atoms/Form/formHelpers'
import { getPlainPhoneRules } from '@/components/atoms/Form/phoneRules'
import { HookFormSelect } from '@/components/atoms/HookFormSelect/HookFormSelect'
import { HookFormTextarea } from '@/components/atoms/HookFormTextarea/HookFormTextarea'
import { HookFormInput } from '@/components/atoms/Input/HookFormInput'
import { AffectedPersonSelect } from '@/components/molecules/AffectedPersonSelect/AffectedPersonSelect'
import { RequestAttachments } from '@/components/molecules/Attachments/RequestAttachments'
import { InputType } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'
import { requestCategories } from '@/modules/ServiceRequest/config'
import type { RequestDraft } from '../../hooks/useRequestDraft'
import { useServiceRequestLightSetupOption } from '../../hooks/useServiceRequestLightSetupOption'
import styles from './Create.module.css'
import type { RequestFields as Fields } from './useRequestFields'

/**
 * Caps the title, the building and the room alike; the description gets no maxlength here.
 */
const MAX_TEXT_LENGTH = 150
const MAX_PHONE_LENGTH = 24

/**
 * Control and draft belong together: useRequestFields builds its form from a draft and copies
 * changes back to it, so a control made from another draft would split the input over two.
 */
interface RequestFieldsProps {
  control: Control<Fields>
  draft: RequestDraft
  label: Label
}

export function RequestFields({ control, draft, label }: RequestFieldsProps) {
  // The handlers below pass change an object with just the field that changed, such as {
  // attachments }.
  const { form, change } = draft
  // The select stores the category as requestCategories lists it and translates just its label, so
  // the stored value doesn't depend on the user's language. The list belongs to the ServiceRequest
  // module, so a change there shows here too.
  const hasCategories = useServiceRequestLightSetupOption('enableCategories')
  // With this off the selector is absent, and useRequestDraft puts in the signed-in user as the
  // affected person, even if someone else had been entered.
  const isPersonAsked = useServiceRequestLightSetupOption('enableAffectedPerson')
  return (
    <div className={styles.fields}>
      <div className={styles.pair}>
        <HookFormInput
          control={control}
          name="title"
          inputLabel={label('Ref: Summary')}
          maxlength={MAX_TEXT_LENGTH}
          rules={getRequiredFieldRules(label('Ref: Summary'), label)}
        />
        {hasCategories && (
          <HookFormSelect
            control={control}
            name="category"
            label={label('Ref: Request category')}
            placeholder={label('Please select')}
            options={requestCategories.map(category => ({ value: category, label: label(category) }))}
          />
        )}
      </div>
      {isPersonAsked && (
        <AffectedPersonSelect
          title={label('Ref: Person affected')}
          raisedFor={form.affectedPerson}
          onChange={affectedPerson => change({ affectedPerson })}
          openMenuOnFocus={false}
          label={label}
        />
      )}
      <HookFormInput
        control={control}
        name="phoneNumber"
        inputLabel={label('Ref: Your phone number')}
        inputType={InputType.TEL}
        inputmode="tel"
        autocomplete="tel"
        maxlength={MAX_PHONE_LENGTH}
        rules={getPlainPhoneRules(label('Ref: Your phone number'), label)}
      />
      <div className={styles.pair}>
        <HookFormInput
          control={control}
          name="buildingText"
          inputLabel={label('Ref: Building')}
          maxlength={MAX_TEXT_LENGTH}
        />
        <HookFormInput
          control={control}
          name="roomText"
          inputLabel={label('Ref: Room')}
          maxlength={MAX_TEXT_LENGTH}
        />
      </div>
      <div>
        <HookFormTextarea
          control={control}
          name="description"
          label={label('Ref: Description')}
          required
          rules={getRequiredFieldRules(label('Ref: Description'), label)}
        />
        <p className={styles.help}>{label('Ref: Description help text')}</p>
      </div>
      <RequestAttachments attachments={form.attachments} attach={attachments => change({ attachments })} />
    </div>
  )
}
