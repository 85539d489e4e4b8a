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
