/*
 * Asks whether the audit is a joint one and, if so, who was present. The checkbox decides whether
 * the text field is enabled and required. It must be rendered inside the `FormProvider` of the
 * creation form.
 */
import { useController, useFormContext } from 'react-hook-form'
import { Checkbox } from '@/components/atoms/Checkbox/Checkbox'
import { Card } from '@/components/molecules/Card/Card'
import type { Label } from '@/helpers/hooks/useLabel'
import { ShortText } from '../../components/FormFields/ShortText'
import type { AuditCreationFormValues } from './AuditCreationForm.types'
import styles from './JointAudit.module.css'

export function JointAudit({ label }: { label: Label }) {
  const { control, setValue, clearErrors } = useFormContext<AuditCreationFormValues>()
  const { field } = useController({ control, name: 'isJoint' })

  const toggle = () => {
    field.onChange(!field.value)
    // `toRequest` goes by the participants and not by the checkbox. A name left behind after
    // unticking would still make the audit a joint one.
    setValue('jointAuditParticipants', '')
    // Setting a value does not validate it, so a message from an earlier submit would otherwise
    // stay beside the disabled field.
    clearErrors('jointAuditParticipants')
  }

  return (
    <Card>
      <label className={styles.question}>
        <span className="bodySBold">{label('Ref: Is joint audit?')}</span>
        <Checkbox checked={Boolean(field.value)} onChange={toggle} inputRef={field.ref} />
      </label>
      <ShortText
        control={control}
        name="jointAuditParticipants"
        text="Ref: Who was present?"
        missingMessage={field.value ? label('Ref: Joint Audit Participants error') : undefined}
        disabled={!field.value}
        label={label}
      />
    </Card>
  )
}
