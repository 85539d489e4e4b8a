import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'ServiceRequest'
export const cacheVersion = '1'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  Home: modulePath,
  Create: `${modulePath}/create`,
  Comment: `${modulePath}/:id/comment`,
  ComplainSuccess: `${modulePath}/:id/complain_success`,
  Details: `${modulePath}/:id/details`,
  Feedback: `${modulePath}/:id/feedback`,
  FeedbackSuccess: `${modulePath}/:id/feedback_success`,
  Tutorials: `${modulePath}/tutorials`,
  QrCreate: `${modulePath}/qrcreate/:siteId/:locationId`,
  QrLandingPage: `${modulePath}/qr/:siteId/:locationId`,
}
