/*
 * Holds the slice's starting values, to which the reducer also returns on a reset or login.
 */
import type { CoreState } from '../types/coreState'

/**
 * `context.site` is absent and not null, because the reducer takes a null site for one that was
 * cleared.
 */
export const defaultState: CoreState = {
  access: { invalidPsw: false, isFirstLogin: true },
  context: { theme: null, siteIdBeforeChange: null },
  user: {
    username: '',
    firstName: '',
    isGuest: false,
    isSSOUser: false,
    preferredLanguage: { id: '4bba9048-623f-4d2f-aa81-64da7fac16a4', languageCode: 'en-US' },
    theme: null,
  },
  services: { list: [], visited: [] },
  locks: {},
  errors: {},
  firebase: {},
  legalDocs: { detailed: {} },
  notifications: { items: [], pageIndex: 0, total: 0, unreadNotificationCount: 0 },
  sites: { list: [], visited: {} },
  identity: { client: null, type: null, provider: null, tokenUrl: null, useSystemBrowser: false },
}
