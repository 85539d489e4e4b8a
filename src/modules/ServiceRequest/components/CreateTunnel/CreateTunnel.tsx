/*
 * Puts together the steps for creating a service request and shows the tutorial around them.
 * `CreateSteps` merges defaults, account data and the kept draft into one form, which the steps
 * share, and writes changes back through the draft. The configuration decides which of the steps
 * take part, where the tunnel starts and under which paths location and description are found.
 */
import { useLocation } from 'react-router'
import { Tunnel, type TunnelStep } from '@/components/molecules/Tunnel/Tunnel'
import { TutorialFirst } from '@/components/templates/Tutorial/TutorialFirst'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { useGetAccountUserContextQuery } from '@/modules/Core/api/account/userContextApi'
import { useSite } from '@/modules/Core/hooks/useSite'
import { pagePaths, SERVICE_REQUEST_STEPS, tunnelConfiguration } from '../../config'
import { tutorial } from '../../helpers/tutorial'
import { useRequestDraft } from '../../hooks/useRequestDraft'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import { defaultSR, type ServiceRequestForm } from '../../types/serviceRequestForm'
import { Locate } from '../Locate/Locate'
import { ManualDescribe } from '../ManualDescribe/ManualDescribe'
import { getRequestSteps } from './requestSteps'

const { LOCATE, MANUAL_DESCRIBE, DESCRIBE, CONFIRM } = SERVICE_REQUEST_STEPS
const { initialStep, steps: stepIds, pathToLocate, pathToDescribe } = tunnelConfiguration

function CreateSteps() {
  const label = useServiceRequestTranslation('CreateTunnel')
  const siteId = useSite()?.id
  const { data: account } = useGetAccountUserContextQuery({})
  const draft = useRequestDraft(pagePaths.Create)
  // Later entries win: a phone number in the draft replaces the one from the account, which is
  // empty until the account has loaded.
  const form: ServiceRequestForm = {
    ...defaultSR,
    isPreferredLocationCheckboxChecked: true,
    phoneNumber: account?.mobile ?? '',
    site: siteId,
    ...draft.entries,
  }
  const customProps = { ...form, handleChange: draft.change }

  const steps: TunnelStep[] = [
    {
      id: LOCATE,
      path: pathToLocate,
      title: label('Ref: Select a location'),
      component: Locate,
      customProps,
      getNextStepId: () => DESCRIBE,
    },
    {
      id: MANUAL_DESCRIBE,
      path: pathToDescribe,
      title: label('Ref: Your request'),
      component: ManualDescribe,
      customProps,
      getNextStepId: () => CONFIRM,
    },
    ...Object.values(
      getRequestSteps({
        path: pagePaths.Create,
        label,
        form,
        draft,
        pathToLocate,
        previousPath: pathToLocate,
      }),
    ),
  ]
  // The configured ids only select; the order remains that of `steps`.
  const ownSteps = steps.filter(({ id }) => stepIds.some(stepId => stepId === id))
  return <Tunnel steps={ownSteps} startStepId={initialStep} exitToPath="" />
}

export default function CreateTunnel() {
  const { pathname } = useLocation()
  const code = useQueryParams().get('code')
  // The code belongs to the return path, or the asset would be lost after the tutorial. Encoding
  // keeps a character such as `&` from splitting the query.
  const query = code ? `?code=${encodeURIComponent(code)}` : ''
  return (
    <TutorialFirst tutorial={tutorial} returnPath={pathname + query}>
      <CreateSteps />
    </TutorialFirst>
  )
}
