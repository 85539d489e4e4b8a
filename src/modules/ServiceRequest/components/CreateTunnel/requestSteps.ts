import type { TunnelStep } from '@/components/molecules/Tunnel/Tunnel'
import type { Label } from '@/helpers/hooks/useLabel'
import { SERVICE_REQUEST_STEPS } from '../../config'
import type { useRequestDraft } from '../../hooks/useRequestDraft'
import type { ServiceRequestForm } from '../../types/serviceRequestForm'
import { Confirm } from '../Confirm/Confirm'
import { Describe } from '../Describe/Describe'
import { Failed } from '../Failed/Failed'
import { Success } from '../Success/Success'

interface RequestFlow {
  /** The beginning of the steps' paths. */
  path: string
  label: Label
  form: ServiceRequestForm
  draft: ReturnType<typeof useRequestDraft>
  /** The path on which the location can be changed; empty if it can't be. */
  pathToLocate: string
  /** Where to redirect users who have not chosen a location. */
  previousPath: string
  /** False if the flow begins outside the client, with a scanned code. */
  withNavBar?: false
  isSiteChanged?: boolean
}

const { DESCRIBE, CONFIRM, SUCCESS, FAILED } = SERVICE_REQUEST_STEPS

/** The steps that all flows have in common, from the description to the outcome. */
export function getRequestSteps(flow: RequestFlow) {
  const { path, label, form, draft, pathToLocate, previousPath, withNavBar, isSiteChanged } = flow
  const pathToDescribe = `${path}/describe`
  return {
    describe: {
      id: DESCRIBE,
      path: pathToDescribe,
      title: label('Ref: Your request'),
      component: Describe,
      customProps: { ...form, handleChange: draft.change, previousPath, withNavBar, isSiteChanged },
      getNextStepId: () => CONFIRM,
    },
    confirm: {
      id: CONFIRM,
      path: `${path}/confirm`,
      title: label('Ref: Summary'),
      component: Confirm,
      customProps: {
        ...form,
        // Empty if the user has removed the number, undefined if they have never entered one.
        phoneNumber: form.phoneNumber || draft.entries.phoneNumber,
        selectedSiteId: form.site,
        draft,
        pathToLocate,
        pathToDescribe,
        withNavBar,
      },
      getNextStepId: (isCreated = true) => (isCreated ? SUCCESS : FAILED),
    },
    success: {
      id: SUCCESS,
      path: `${path}/success`,
      component: Success,
      customProps: { clearDraft: draft.clearDraft, withNavBar },
      getNextStepId: () => false,
    },
    failed: {
      id: FAILED,
      path: `${path}/failed`,
      component: Failed,
      customProps: { pathToRetry: path, withNavBar },
      getNextStepId: () => false,
    },
  } satisfies Record<string, TunnelStep>
}
