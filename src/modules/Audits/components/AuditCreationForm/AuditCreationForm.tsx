/*
 * Shows the form for a new audit and creates the audit on submit. The fields start from the
 * entries that `useKeptInput` holds, and `useFormChanges` is given `change` to pass edits back to
 * it. On submit, `toRequest` drops the two values that only steer the form and sets the current
 * time as due date. The id in the result then leads to the page of the new audit.
 */
import dayjs from 'dayjs'
import { useForm } from 'react-hook-form'
import { useNavigate } from 'react-router'
import { AuditListIllustration } from '@/assets/illustrations/AuditListIllustration'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { useFormChanges } from '@/helpers/hooks/useFormChanges'
import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { toast } from '@/telemetry/toast'
import { useCreateAuditMutation } from '../../api/auditsApi'
import { pagePaths } from '../../config'
import { getAuditPath } from '../../helpers/getAuditPath'
import { toastLook } from '../../helpers/toastLook'
import { useAuditsTranslation } from '../../hooks/useAuditsTranslation'
import type { CreateAuditRequest } from '../../types/audits'
import { FormColumns } from '../FormColumns/FormColumns'
import { FormErrors } from '../FormErrors/FormErrors'
import type { CreationValues } from './CreationValues'
import { JointAudit } from './JointAudit'
import { WhatAndWhere } from './WhatAndWhere'

/** An audit is a joint one when others were there, whatever the box says. */
const toRequest = ({
  streamId: _streamId,
  isJoint: _isJoint,
  ...values
}: CreationValues): CreateAuditRequest => ({
  ...values,
  isJointAudit: Boolean(values.jointAuditParticipants),
  dueDate: dayjs().format(),
})

/** Lets the user begin an audit on the spot, which then opens to be answered. */
export default function AuditCreationForm() {
  const label = useAuditsTranslation('AuditCreationForm')
  const navigate = useNavigate()
  const { entries, change, restart, isOnPages } = useKeptInput<CreationValues>(pagePaths.AuditCreationForm)
  // The entries count only on the first render, as react-hook-form doesn't reset a form when its
  // default values change later.
  const form = useForm<CreationValues>({ defaultValues: entries })
  const { control, handleSubmit } = form
  const [createAudit, { isLoading, isError, reset }] = useCreateAuditMutation()

  useFormChanges(form, change)

  const submit = handleSubmit(async values => {
    const { data } = await createAudit(toRequest(values))
    // A failed call gives no data. Returning here keeps the entries for another try, while
    // `isError` shows the notice.
    if (!data) return
    toast.success(label('Ref: Audit created'), toastLook)
    // The user may have gone elsewhere during the request and is then left there. Replacing the
    // history entry keeps "back" from returning to the finished form.
    if (isOnPages()) navigate(getAuditPath(data.id), { replace: true })
    restart()
  })

  return (
    <SimplePage title={label('Ref: Page title')} withNavBar={false}>
      <FormColumns
        notices={
          <>
            <FormErrors control={control} title={label('Ref: form error')} />
            {isError && <SendingFailed onDismiss={reset} />}
          </>
        }
        illustration={<AuditListIllustration />}
        isLoading={isLoading}
        onSubmit={submit}
        label={label}
      >
        <WhatAndWhere form={form} label={label} />
        <JointAudit form={form} label={label} />
      </FormColumns>
    </SimplePage>
  )
}
