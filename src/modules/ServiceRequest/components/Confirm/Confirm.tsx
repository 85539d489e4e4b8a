/*
 * Shows the summary of a drafted service request and sends it. `useCategory` finds the name of the
 * category, `useSummary` turns it and the other values into rows, and `useSubmitRequest` does the
 * sending. A draft that lacks its title or a needed category is redirected to the describing step.
 * Once the draft is marked as sent, the submit button gives way to one that leads home.
 */
import { useState } from 'react'
import { Navigate, useNavigate } from 'react-router'
import { Button } from '@/components/atoms/Button/Button'
import { Checkbox } from '@/components/atoms/Checkbox/Checkbox'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { List } from '@/components/molecules/List/List'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { StepPage } from '@/components/templates/StepPage/StepPage'
import { pagePaths } from '../../config'
import type { useRequestDraft } from '../../hooks/useRequestDraft'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import type { ServiceRequestForm } from '../../types/serviceRequestForm'
import { useCategory } from './useCategory'
import { useSubmitRequest } from './useSubmitRequest'
import { useSummary } from './useSummary'

/**
 * The values of the form, plus what the step needs from the flow around it. `phoneNumber` is
 * optional here because `useSubmitRequest` tells undefined from empty: an undefined number causes
 * no update of its own.
 */
export interface ConfirmStepProps extends Omit<ServiceRequestForm, 'phoneNumber' | 'site'> {
  /** Undefined if the user has never entered one. */
  phoneNumber?: string
  selectedSiteId?: string
  /** The paths on which the location and the other values can be changed; empty if they can't be. */
  pathToLocate: string
  pathToDescribe: string
  draft: ReturnType<typeof useRequestDraft>
  withNavBar?: boolean
  /**
   * Receives whether the request has been created; `useSubmitRequest` calls it once the outcome is
   * known.
   */
  goToNext: (isCreated: boolean) => void
}

export function Confirm(request: ConfirmStepProps) {
  const { selectedSiteId: siteId = '', myLocation, title, pathToLocate, pathToDescribe } = request
  const label = useServiceRequestTranslation('Confirm')
  const { isCategoryShown, categoryName, isCategoryLoading } = useCategory(request.category, siteId)
  const summary = useSummary(request, isCategoryShown ? categoryName : undefined)
  // Read on the first render only. The box starts ticked if no room was typed and the form's own
  // checkbox was ticked; later changes of the request don't reach it.
  const [isPreferred, setIsPreferred] = useState(
    request.roomText === '' && request.isPreferredLocationCheckboxChecked,
  )
  const { submitRequest, isSending } = useSubmitRequest(request)
  const navigate = useNavigate()

  // The form that asks for a building needs a category, and empties it for another site.
  const lacksCategory = request.buildingText !== undefined && !request.category
  // The hooks all stand above this return, since React needs the same ones on every render.
  // `replace` drops this step from the history, so that going back doesn't land here and redirect
  // again.
  if (!title || lacksCategory) {
    return (
      <>
        <Navigate to={pathToDescribe} replace />
        <LoadingPage />
      </>
    )
  }
  // `isPreferred` can be true while the checkbox is hidden, for instance without a chosen
  // location, so `submit` combines it with this condition.
  const canBePreferred = Boolean(pathToLocate && myLocation)
  const submit = () =>
    submitRequest({
      siteId,
      categoryLine: isCategoryShown
        ? label('Ref: Request category', { end: 'colon' }) + categoryName
        : undefined,
      isPreferredLocation: canBePreferred && isPreferred,
    })
  // The button stays disabled while the category loads: until then its name may be a bare id,
  // which would end up in the description.
  return (
    <StepPage
      title={label('Ref: Page title')}
      withNavBar={request.withNavBar}
      actions={
        request.draft.entries.isSent ? (
          <Button onClick={() => navigate(pagePaths.Home)}>
            {label('ok', { textTransform: 'capitalize' })}
          </Button>
        ) : (
          <Button loading={isSending || isCategoryLoading} disabled={isCategoryLoading} onClick={submit}>
            {label('Ref: next', { textTransform: 'capitalize' })}
          </Button>
        )
      }
    >
      <Card overTitle={{ tag: TitleTag.H2, size: TitleSize.HEADLINES, children: label('summary') }}>
        <List items={summary} data-testid="service-request-summary" />
        {request.additionalFields.map(field => (
          <div key={field.label}>
            <Title tag={TitleTag.H3} size={TitleSize.BODYSBOLD}>
              {field.label}
            </Title>
            {field.value}
          </div>
        ))}
      </Card>
      {canBePreferred && (
        <Checkbox
          inputLabel={`${label('Ref: Save as my preferred location')} "${myLocation?.title ?? ''}"`}
          checked={isPreferred}
          onClick={(_event, { checked }) => setIsPreferred(checked)}
        />
      )}
    </StepPage>
  )
}
