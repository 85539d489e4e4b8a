/*
 * Checks how services are matched to modules and how modules call each other. All tests use the
 * one shared registry, so what one test registers is still there in the next; only the store is
 * created anew.
 */
import { beforeEach, expect, test } from 'vitest'
import { createAppStore } from '@/store/createAppStore'
import { getModuleRegistry } from './registry'

const registry = getModuleRegistry()
const choosing = (value: string) => ({ setupOptions: [{ name: 'module', code: 'module', value }] })

// Setup injects reducers into the store, so each test starts with a new one.
beforeEach(() => void createAppStore())

test.each([
  ['its default module', { name: 'Event' }, 'Event', 'Events'],
  ['the module that its setup names', { name: 'Food.Menus', ...choosing('Menus') }, 'Food.Menus', 'Menus'],
  ['the retired shop without one', { name: 'Food.Menus' }, 'Food.Menus', 'Shop'],
  [
    'no module of another service',
    { name: 'ServiceRequests', ...choosing('ServiceRequestLight') },
    'ServiceRequests',
    'ServiceRequest',
  ],
])('a service gets %s', async (_why, service, serviceType, moduleId) => {
  await registry.setupFromServices([service])
  expect(registry.getActiveModuleByServiceType(serviceType)?.id).toBe(moduleId)
  // Sites is registered whatever services are passed.
  expect(registry.getActiveModuleByServiceType('Sites')?.id).toBe('Sites')
})

test('the app frame keeps its own services, and a service nobody knows is passed over', async () => {
  // MyAccount is skipped by its name, before any module is looked up. The unknown name must not
  // throw.
  await registry.setupFromServices([{ name: 'MyAccount' }, { name: 'Legal' }, { name: 'Spaceport' }])
  expect(registry.getModuleById('Account')).toBeUndefined()
  expect(registry.getActiveModuleByServiceType('Legal')).toBeUndefined()
})

test('modules reach each other by name; where nobody answers, the call does nothing', () => {
  registry.init()
  expect(registry.getApi('Core', 'getSetupOptions')('ServiceRequests', 'name')).toEqual([])
  // A missing member is answered like a missing module: getApi returns a function that gives
  // undefined, so callers can call the result without a check.
  expect(registry.getApi('Core', 'noSuchThing')()).toBeUndefined()
  expect(registry.getApi('Retail', 'anything')()).toBeUndefined()
})
