/*
 * Shows the first step of a new light request, in which the user fills in the fields before the
 * summary. The draft belongs to the outer component, and the inner one builds its fields from it.
 * Going on waits for pending files, saves the draft, validates the fields and only then opens the
 * summary. Going back may clear the draft, depending on where the user came from.
 */
import { useNavigate } from 'react-router'
import { Form } from '@/components/atoms/Form/Form'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { useWithFiles } from '@/components/molecules/Attachments/pendingFiles'
import { Card } from '@/components/molecules/Card/Card'
import { StepPage } from '@/components/templates/StepPage/StepPage'
import { useIncompleteForm } from '@/helpers/hooks/useIncompleteForm'
import { useNavigationHistory } from '@/helpers/hooks/useNavigationHistory'
import { useSite } from '@/modules/Core/hooks/useSite'
import { SwitchSite } from '@/modules/Sites/frontDoor'
import { pagePaths } from '../../config'
import { saveServiceRequestLight } from '../../helpers/savedForm'
import { type RequestDraft, useRequestDraft } from '../../hooks/useRequestDraft'
import { useSavedForm } from '../../hooks/useSavedForm'
import { useServiceRequestLightTranslation } from '../../hooks/useServiceRequestLightTranslation'
import { StepperCreate } from '../StepperCreate/StepperCreate'
import { RequestFields } from './RequestFields'
import { useRequestFields } from './useRequestFields'

/**
 * Must be mounted anew to take over a restored draft, which is why its parent gives it a key.
 */
function RequestForm({ draft }: { draft: RequestDraft }) {
  const label = useServiceRequestLightTranslation('Create')
  const navigate = useNavigate()
  const { lastPath } = useNavigationHistory()
  const siteName = useSite()?.name ?? ''
  const fields = useRequestFields(draft)
  useIncompleteForm(fields)
  // `isWaiting` drives the button's loading state, and `goOn` serves both the button and the
  // form's own submission, so neither way gets round the wait for files.
  const { isWaiting, runWithFiles: goOn } = useWithFiles(() => {
    // Saved before the validation, so the input is stored even if a field turns out to be invalid.
    // The saving isn't awaited and can't hold up the navigation.
    void saveServiceRequestLight(draft.form)
    // `handleSubmit` returns a function, hence the second pair of brackets; the navigation runs
    // only if the fields are valid.
    return fields.handleSubmit(() => navigate(pagePaths.Summary))()
  })
  return (
    <StepPage
      title={label('Ref: ServiceRequestLightTitle')}
      stepper={<StepperCreate stepIndex={0} />}
      onBackButtonClick={() => {
        // While the request is being sent, its input must be kept for a retry.
        if (lastPath !== pagePaths.Summary && !draft.isHeld) draft.restart()
      }}
      actions={
        <SubmitButton loading={isWaiting} disabled={!fields.formState.isValid} isClickDisabled onClick={goOn}>
          {label('Ref: Next')}
        </SubmitButton>
      }
    >
      <SwitchSite
        sentence={label('Ref: You are requesting service on the site {siteName}.', {
          replace: { siteName },
        })}
        redirectTo={pagePaths.Create}
      />
      <Card overTitle={{ tag: TitleTag.H2, size: TitleSize.HEADLINES, children: label('Ref: Your request') }}>
        <Form onSubmit={goOn}>
          <RequestFields control={fields.control} draft={draft} label={label} />
        </Form>
        <p className="bodySDefault">{label('Ref: Required')}</p>
      </Card>
    </StepPage>
  )
}

export default function Create() {
  const draft = useRequestDraft()
  // Turns the key from "false" to "true" once the saved form is in. The draft itself is held here,
  // above the key, so it survives the remount.
  const isRestored = useSavedForm(draft)
  // The saved form is read after the first render. The new key remounts the fields with its values.
  return <RequestForm key={String(isRestored)} draft={draft} />
}
