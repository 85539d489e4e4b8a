import { renderAffectedPersonName } from '@/helpers/affectedPerson'
import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useSite } from '@/modules/Core/hooks/useSite'
import { modulePath } from '../config'
import type { ServiceRequestLightForm } from '../types/serviceRequestLight'
import { useServiceRequestLightSetupOption } from './useServiceRequestLightSetupOption'
import { useServiceRequestLightTranslation } from './useServiceRequestLightTranslation'

const emptyForm = {
  title: '',
  category: '',
  phoneNumber: '',
  buildingText: '',
  roomText: '',
  description: '',
  attachments: [],
}

/** The default for the affected person, and the only choice if the site doesn't ask for one. */
function useOwnPerson() {
  const label = useServiceRequestLightTranslation('Create')
  const { firstName, lastName, email, contactId = '' } = useLoginStatus().user
  return {
    value: contactId,
    label: renderAffectedPersonName(firstName, lastName, email, label, true, true),
  }
}

/** The input for a new request, shared by the module's pages. Another site starts with an empty one. */
export function useRequestDraft() {
  const { entries, ...draft } = useKeptInput<ServiceRequestLightForm>(modulePath, useSite()?.id)
  const isPersonAsked = useServiceRequestLightSetupOption('enableAffectedPerson')
  const ownPerson = useOwnPerson()
  const { affectedPerson } = entries

  const form: ServiceRequestLightForm = {
    ...emptyForm,
    ...entries,
    affectedPerson: isPersonAsked && affectedPerson?.value ? affectedPerson : ownPerson,
  }
  return { ...draft, form, isUntouched: Object.keys(entries).length === 0 }
}

export type RequestDraft = ReturnType<typeof useRequestDraft>
