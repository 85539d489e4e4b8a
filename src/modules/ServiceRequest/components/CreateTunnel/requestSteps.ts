import type { TunnelStep } from '@/components/molecules/Tunnel/Tunnel'
import type { Label } from '@/helpers/hooks/useLabel'
import { SERVICE_REQUEST_STEPS } from '../../config'
import type { useRequestDraft } from '../../hooks/useRequestDraft'
import type { ServiceRequestForm } from '../../types/serviceRequestForm'
import { Confirm } from '../Confirm/Confirm'
import { Describe } from '../Describe/Describe'
import { Failed } from '../Failed/Failed'
import { Success } from '../Success/Success'

interface RequestRoad {
  /** What the steps' paths begin with. */
  path: string
  label: Label
  form: ServiceRequestForm
  draft: ReturnType<typeof useRequestDraft>
  /** Where the place can be changed; empty where it can't. */
  pathToLocate: string
  /** Where a user without a place is sent. */
  previousPath: string
  /** The side bar's absence, for the road that begins outside the app. */
  withNavBar?: false
  isSiteChanged?: boolean
}

const { DESCRIBE, CONFIRM, SUCCESS, FAILED } = SERVICE_REQUEST_STEPS

/** The steps that every way to a new request has, from the description to the outcome. */
export function getRequestSteps(road: RequestRoad) {
  const { path, label, form, draft, pathToLocate, previousPath, withNavBar, isSiteChanged } = road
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
        // An empty text is a number that the user removed; the number is absent while nobody has told it.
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
