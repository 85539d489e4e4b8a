/*
 * Asks whether others took part in the audit and, if so, who. The names can be entered, and are
 * required, only while the box is ticked.
 */
import { useController } from 'react-hook-form'
import { Checkbox } from '@/components/atoms/Checkbox/Checkbox'
import { Card } from '@/components/molecules/Card/Card'
import { ShortText } from '../FormFields/ShortText'
import type { CreationFormPart } from './CreationValues'
import styles from './JointAudit.module.css'

export function JointAudit({ form: { control, setValue, clearErrors }, label }: CreationFormPart) {
  const { field } = useController({ control, name: 'isJoint' })

  const toggle = () => {
    field.onChange(!field.value)
    // The request's joint flag is derived from this text, not from the box. Names left behind
    // after unticking would still send a joint audit, so both directions start empty.
    setValue('jointAuditParticipants', '')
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
