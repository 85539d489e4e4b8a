/*
 * The second step of a new request, which shows the input once more and sends it. All values come
 * from the shared draft: `useSummary` turns them into rows, and `useSubmitRequest` sends them and
 * navigates on to the result. While sending, a loading page takes the place of the summary, so the
 * button cannot be pressed twice.
 */
import { useNavigate } from 'react-router'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { List } from '@/components/molecules/List/List'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { StepPage } from '@/components/templates/StepPage/StepPage'
import { INCOMPLETE } from '@/helpers/hooks/useIncompleteForm'
import { pagePaths } from '../../config'
import { useAccommodationRequestTranslation } from '../../hooks/useAccommodationRequestTranslation'
import { useGuestRequestMode } from '../../hooks/useGuestRequestMode'
import { useRequestDraft } from '../../hooks/useRequestDraft'
import { StepperCreate } from '../StepperCreate/StepperCreate'
import { useSubmitRequest } from './useSubmitRequest'
import { useSummary } from './useSummary'

export default function CreateSummary() {
  const label = useAccommodationRequestTranslation('CreateSummary')
  const navigate = useNavigate()
  const isGuestMode = useGuestRequestMode()
  const draft = useRequestDraft()
  const summary = useSummary(draft.values)
  const { submitRequest, isSending } = useSubmitRequest(draft)
  // Must stay below the hooks, as React needs the same hooks to run on every render.
  if (isSending) return <LoadingPage />

  // A summary that was opened by its address has an empty form. Without the guest's e-mail address nobody could answer
  // the request.
  const lacksGuest = isGuestMode && !draft.values.email
  // In guest mode with an empty e-mail address, this opens the form with `INCOMPLETE` and sends
  // nothing. Otherwise the request is sent without validating it again, as the form has done that
  // before navigating here.
  const submit = () => (lacksGuest ? navigate(pagePaths.CreateForm, INCOMPLETE) : submitRequest())
  return (
    <StepPage
      title={label('Ref: Confirm your request')}
      stepper={<StepperCreate stepIndex={1} />}
      actions={
        <Button look={ButtonLook.PRIMARY} onClick={submit}>
          {label('Ref: Submit', { textTransform: 'capitalize' })}
        </Button>
      }
    >
      <Card overTitle={{ tag: TitleTag.H2, size: TitleSize.HEADLINES, children: label('Ref: Summary') }}>
        <List items={summary} data-testid="accommodation-request-summary" />
      </Card>
    </StepPage>
  )
}
