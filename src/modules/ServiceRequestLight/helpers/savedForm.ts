/*
 * Keeps the input of a new request on the device under one key, so a later save replaces the
 * earlier one. Storage errors are logged and not passed on, so callers can go ahead without
 * waiting or catching.
 */
import { CacheService } from '@/services/CacheService'
import { logError } from '@/telemetry/logError'
import type { ServiceRequestLightForm } from '../types/serviceRequestLight'

const KEY = 'service_request_light'

interface SavedAttachment {
  data: string
  name: string
  size: number
  type: string
}

/** The form as it is stored on the device, where it expires after two minutes. */
interface ServiceRequestLightDraft extends Omit<ServiceRequestLightForm, 'attachments'> {
  attachments: SavedAttachment[]
}

export async function saveServiceRequestLight(form: ServiceRequestLightForm) {
  // The name, size and type are copied one by one because JSON.stringify turns a File into an
  // empty object.
  const draft: ServiceRequestLightDraft = {
    ...form,
    attachments: form.attachments.map(({ data, file: { name, size, type } }) => ({ data, name, size, type })),
  }
  try {
    await CacheService.getInstance().setValue(KEY, JSON.stringify(draft))
  } catch (error) {
    logError('The request can’t be saved on the device', error)
  }
}

/** Empty if nothing is stored, or it has expired. */
export async function getServiceRequestLight(): Promise<Partial<ServiceRequestLightForm>> {
  try {
    const text = await CacheService.getInstance().getValue<string>(KEY)
    if (!text) return {}
    const { attachments, ...form } = JSON.parse(text) as ServiceRequestLightDraft
    // The restored file is a plain object with name, size and type, not a File. Text that can't be
    // parsed ends in the catch below and counts as nothing saved.
    return { ...form, attachments: attachments.map(({ data, ...file }) => ({ data, file })) }
  } catch (error) {
    logError('The saved request can’t be read', error)
    return {}
  }
}

export async function removeServiceRequestLight() {
  try {
    await CacheService.getInstance().remove(KEY)
  } catch (error) {
    logError('The saved request can’t be removed', error)
  }
}
