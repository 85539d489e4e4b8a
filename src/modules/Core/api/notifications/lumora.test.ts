/*
 * Signs in at the test gateway, loads the notifications through a new store and checks the page
 * that comes out of the answer.
 */
import '@/api/testing/device'
import { resetGateway } from '@/api/testing/gateway'
import { signIn } from '@/api/testing/signIn'
import { expect, test, vi } from 'vitest'
import { createAppStore } from '@/store/createAppStore'
import { notificationsApi } from './notificationsApi'

// Hoisting runs this before the imports, so modules that read the name while loading already get
// it.
vi.hoisted(() => vi.stubEnv('APP_NAME', 'Lumora'))

test('of a list that comes without a count, only the unread notifications are counted', async () => {
  resetGateway()
  await signIn()
  const { getNotifications } = notificationsApi.endpoints
  const page = await createAppStore().dispatch(getNotifications.initiate({})).unwrap()
  expect(page).toMatchObject({ total: 12, unreadNotificationCount: 3 })
})
