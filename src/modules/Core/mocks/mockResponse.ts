/*
 * Maps endpoint names to mock answers, each with a status and, for many, the name of an export in
 * bodies.ts that serves as the body.
 */
import { createMockAnswers } from '@/api/mockAnswer'

/**
 * Imported on demand, so the sample data loads with the first call. Later calls get the same
 * module instance, which is why stored acknowledgements are still there.
 */
const loadBodies = () => import('./bodies')

/**
 * The answer of acknowledgeLegalDoc has its own json, as it must run a function and not just
 * return an export; the change happens when the body is read.
 */
export const mockResponse = createMockAnswers(loadBodies, answer => ({
  register: answer(202),
  changePassword: answer(204),
  getUserContext: answer(200, 'userContext'),
  updateUserContext: answer(202),
  getAvailableServices: answer(200, 'availableServices'),
  getTheme: answer(200, 'theme'),
  getImages: answer(200, 'images'),
  getAppVersion: answer(404),
  refreshAccessToken: answer(200, 'tokens'),
  login: answer(200, 'tokens'),
  registerGuestUser: answer(200, 'guestTokens'),
  convertGuest: answer(202),
  getIdentityContext: answer(200, 'identityContext'),
  checkEmailExists: answer(200),
  sendSupportEmail: answer(200, 'nothing'),
  setUserRegionCode: answer(200, 'nothing'),
  getGeographies: answer(200, 'geographies'),
  getAllLegalDocuments: answer(200, 'legalDocuments'),
  getAcknowledgements: answer(200, 'acknowledgements'),
  getOneLegalDocument: answer(200, 'legalDocument'),
  acknowledgeLegalDoc: { ...answer(202), json: async () => (await loadBodies()).acknowledgeAll() },
  getNotifications: answer(200, 'notifications'),
  getNotificationsList: answer(200, 'notificationsList'),
  registerPushNotification: answer(201, 'nothing'),
  postVendorCode: answer(200, 'vendorToken'),
}))
