/*
 * Lets the user create an audit from a place, a stream, an audit type and, for a joint audit, its
 * participants. The fields start from the kept input, and changes to them are passed back to it.
 * On submit, `toRequest` drops the stream and the checkbox and adds the current time as due date.
 * The request then goes through `sendKept`, and the new audit's page takes the place of the form.
 */
import { FormProvider, useForm } from 'react-hook-form'
import { useNavigate } from 'react-router'
import { AuditListIllustration } from '@/assets/illustrations/AuditListIllustration'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { toIsoTimeWithOffset } from '@/helpers/dateTime'
import { useFormChanges } from '@/helpers/hooks/useFormChanges'
import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { useKeptSending } from '@/helpers/hooks/useKeptSending'
import { toast } from '@/telemetry/toast'
import { useCreateAuditMutation } from '../../api/auditsApi'
import { FormColumns } from '../../components/FormColumns/FormColumns'
import { FormErrors } from '../../components/FormErrors/FormErrors'
import { pagePaths } from '../../config'
import { getAuditPath } from '../../helpers/getAuditPath'
import { toastLook } from '../../helpers/toastLook'
import { useAuditsTranslation } from '../../hooks/useAuditsTranslation'
import type { CreateAuditRequest } from '../../types/Audits'
import type { AuditCreationFormValues } from './AuditCreationForm.types'
import { JointAudit } from './JointAudit'
import { AuditFields } from './AuditFields'

/** An audit with participants is a joint one, whatever the checkbox says. */
const toRequest = ({
  streamId: _streamId,
  isJoint: _isJoint,
  ...values
}: AuditCreationFormValues): CreateAuditRequest => ({
  ...values,
  isJointAudit: Boolean(values.jointAuditParticipants),
  dueDate: toIsoTimeWithOffset(new Date()),
})

/** Creates an audit, and then opens it to be answered. */
export default function AuditCreationForm() {
  const label = useAuditsTranslation('AuditCreationForm')
  const navigate = useNavigate()
  const input = useKeptInput<AuditCreationFormValues>(pagePaths.AuditCreationForm)
  // `useForm` reads the default values on the first render only, so later changes to the kept
  // entries do not overwrite what the user is typing.
  const form = useForm<AuditCreationFormValues>({ defaultValues: input.entries })
  const [createAudit] = useCreateAuditMutation()
  const { sendKept, isSending, hasFailed, dismissFailure } = useKeptSending(input, {
    show: (_isSent, created?: { id: string }) => {
      // Without a created audit there is no id to open, so the form stays. With one, its page
      // replaces the form in the history, so that going back does not lead to a form that has
      // already been used.
      if (created) navigate(getAuditPath(created.id), { replace: true })
    },
    failureText: label('Something went wrong'),
  })

  useFormChanges(form, input.change)

  const submit = form.handleSubmit(values =>
    sendKept(async () => {
      // The request is built here and not when the form opens, as its due date is the time of
      // sending. Participants 'Ann' give `isJointAudit: true`; an empty text gives false, even if
      // the checkbox is ticked.
      const result = await createAudit(toRequest(values))
      // The mutation reports a failure in its result instead of throwing, so `data` has to be
      // checked before success is announced.
      if (result.data) toast.success(label('Ref: Audit created'), toastLook)
      return result
    }),
  )

  // `FormProvider` hands the form to `AuditFields` and `JointAudit`, which take it from the
  // context and get only the label as a prop.
  return (
    <SimplePage title={label('Ref: Page title')} withNavBar={false}>
      <FormColumns
        notices={
          <>
            <FormErrors control={form.control} title={label('Ref: form error')} />
            {hasFailed && <SendingFailed onDismiss={dismissFailure} />}
          </>
        }
        illustration={<AuditListIllustration />}
        isLoading={isSending}
        onSubmit={submit}
        label={label}
      >
        <FormProvider {...form}>
          <AuditFields label={label} />
          <JointAudit label={label} />
        </FormProvider>
      </FormColumns>
    </SimplePage>
  )
}
