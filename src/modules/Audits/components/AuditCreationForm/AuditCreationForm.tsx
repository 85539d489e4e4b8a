import dayjs from 'dayjs'
import { useEffect } from 'react'
import { useForm } from 'react-hook-form'
import { useNavigate } from 'react-router'
import { AuditListIllustration } from '@/assets/illustrations/AuditListIllustration'
import { Form } from '@/components/atoms/Form/Form'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { toast } from '@/telemetry/toast'
import { useCreateAuditMutation } from '../../api/auditsApi'
import { pagePaths } from '../../config'
import { getAuditPath } from '../../helpers/getAuditPath'
import { toastLook } from '../../helpers/toastLook'
import { useAuditsTranslation } from '../../hooks/useAuditsTranslation'
import type { CreateAuditRequest } from '../../types/audits'
import { FormErrors } from '../FormErrors/FormErrors'
import styles from '../FormFields/fields.module.css'
import { SubmitButton } from '../SubmitButton/SubmitButton'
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
  const form = useForm<CreationValues>({ defaultValues: entries })
  const { control, subscribe, handleSubmit } = form
  const [createAudit, { isLoading, isError, reset }] = useCreateAuditMutation()

  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values }) => change(values) }),
    [subscribe, change],
  )

  const submit = handleSubmit(async values => {
    const { data } = await createAudit(toRequest(values))
    if (!data) return
    toast.success(label('Ref: Audit created'), toastLook)
    if (isOnPages()) navigate(getAuditPath(data.id), { replace: true })
    restart()
  })

  return (
    <SimplePage title={label('Ref: Page title')} withNavBar={false}>
      <Container>
        <Column.Main>
          <FormErrors control={control} title={label('Ref: form error')} />
          {isError && <SendingFailed onDismiss={reset} />}
          <Form onSubmit={submit}>
            <div className={styles.form}>
              <WhatAndWhere form={form} label={label} />
              <JointAudit form={form} label={label} />
              <SubmitButton isLoading={isLoading} label={label} />
            </div>
          </Form>
        </Column.Main>
        <Column.Complementary>
          <AuditListIllustration />
        </Column.Complementary>
      </Container>
    </SimplePage>
  )
}
