import { toTable } from '@/helpers/toTable'
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'AccommodationRequest'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  CreateForm: `${modulePath}/create-form`,
  CreateSummary: `${modulePath}/create-summary`,
  CreateThankYou: `${modulePath}/create-thank-you`,
  CreateError: `${modulePath}/create-failed`,
  Details: `${modulePath}/:id/details`,
  UpdateUs: `${modulePath}/:id/comment`,
}

/** With this setup option a site's users ask for rooms for their guests only. */
export const enableGuestRequestSetupOption = 'enableGuestRequest'

export type DisplayStatus = 'open' | 'pending' | 'refused' | 'closed'

/** What users read of a request's status, by the server's in lower case. */
export const statusMap: Partial<Record<string, DisplayStatus>> = toTable({
  'in progress': 'open',
  open: 'open',
  closed: 'closed',
  pending: 'pending',
  completed: 'closed',
  refused: 'refused',
  local: 'pending',
})
