/*
 * Shows the input of a new request for a last look and sends it. The page reads the same draft as
 * the form: useSummary turns it into rows, and useSubmitRequest sends it and reports whether that
 * is still going on.
 */
import { Button } from '@/components/atoms/Button/Button'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { List } from '@/components/molecules/List/List'
import { StepPage } from '@/components/templates/StepPage/StepPage'
import { useRequestDraft } from '../../hooks/useRequestDraft'
import { useSavedForm } from '../../hooks/useSavedForm'
import { useServiceRequestLightTranslation } from '../../hooks/useServiceRequestLightTranslation'
import { StepperCreate } from '../StepperCreate/StepperCreate'
import { useSubmitRequest } from './useSubmitRequest'
import { useSummary } from './useSummary'

export default function Summary() {
  const label = useServiceRequestLightTranslation('Summary')
  const draft = useRequestDraft()
  // Fills an untouched draft from the copy on the device, so the rows can change shortly after the
  // first render. The result isn't needed here, as the draft itself carries the restored input.
  useSavedForm(draft)
  const summary = useSummary(draft.form)
  const { submitRequest, isSending } = useSubmitRequest(draft)
  return (
    <StepPage
      title={label('Ref: ServiceRequestLightTitle')}
      stepper={<StepperCreate stepIndex={1} />}
      actions={
        <Button loading={isSending} onClick={submitRequest}>
          {label('Ref: Submit')}
        </Button>
      }
    >
      <Card overTitle={{ tag: TitleTag.H2, size: TitleSize.HEADLINES, children: label('Ref: Summary') }}>
        <List items={summary} data-testid="light-request-summary" />
      </Card>
    </StepPage>
  )
}
