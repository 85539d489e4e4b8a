import { useForm } from 'react-hook-form'
import { useFormChanges } from '@/helpers/hooks/useFormChanges'
import type { RequestDraft } from '../../hooks/useRequestDraft'
import type { ServiceRequestLightForm } from '../../types/serviceRequestLight'

export type RequestFields = Omit<ServiceRequestLightForm, 'affectedPerson' | 'attachments'>

/** The fields that React Hook Form manages. Every change is copied to the draft at once. */
export function useRequestFields({ form, change }: RequestDraft) {
  const { title, category, phoneNumber, buildingText, roomText, description } = form
  const fields = useForm<RequestFields>({
    mode: 'all',
    defaultValues: { title, category, phoneNumber, buildingText, roomText, description },
  })
  useFormChanges(fields, change)
  return fields
}
