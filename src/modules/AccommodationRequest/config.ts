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

/** With this setup option, the site's users can request rooms only for guests. */
export const enableGuestRequestSetupOption = 'enableGuestRequest'

export type DisplayStatus = 'open' | 'pending' | 'refused' | 'closed'

/** The displayed status by the server's, which is in lower case here. */
export const statusMap: Partial<Record<string, DisplayStatus>> = toTable({
  'in progress': 'open',
  open: 'open',
  closed: 'closed',
  pending: 'pending',
  completed: 'closed',
  refused: 'refused',
  local: 'pending',
})
