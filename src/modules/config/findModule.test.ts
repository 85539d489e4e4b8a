/*
 * Checks which module serves a path's first segment, with and without a matching service on the
 * site.
 */
import { expect, test } from 'vitest'
import { findModule, type ModuleChoice } from './findModule'

/**
 * Only the option's code says "module", so these cases cover the rule for pages.
 */
const service = (name: string, module?: string) => ({
  name,
  setupOptions: module ? [{ name: 'anything', code: 'module', value: module }] : [],
})

// "constructor" is found on any plain object, but has no matching serviceType, so the default
// applies.
test.each<[string, ReturnType<typeof service>[], ModuleChoice]>([
  ['events', [service('Event')], { moduleId: 'Events' }],
  ['events', [], 'notOnSite'],
  ['made-up', [service('Event')], 'noService'],
  ['account', [], { moduleId: 'Account' }],
  ['menu', [service('Food.Menu', 'Menu')], { moduleId: 'Menu' }],
  ['service_request', [service('ServiceRequests', 'ServiceRequestLight')], { moduleId: 'ServiceRequest' }],
  ['service_request', [service('ServiceRequests', 'constructor')], { moduleId: 'ServiceRequest' }],
])('/%s on a site with %j', (root, services, choice) => expect(findModule(root, services)).toEqual(choice))
