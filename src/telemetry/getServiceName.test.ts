import { expect, test } from 'vitest'
import { getServiceName } from './getServiceName'

test.each([
  ['/home', 'Home'],
  ['/services', 'Services'],
  ['/account', 'Account'],
  ['/account/information', 'Register'],
  ['/guest/register', 'GuestRegistration'],
  ['/access/legal', 'Legal'],
  ['/access/login', 'LoginPage'],
  ['/content', 'Content'],
  ['/content_page/menu/7', 'ContentPage'],
  ['/light_service_request/create', 'ServiceRequestLight'],
  ['/light_service_request_helpdesk/list', 'ServiceRequestLightHelpdesk'],
  ['/order/history', 'Order'],
  ['/testing', undefined],
])('%s belongs to %s', (path, name) => expect(getServiceName(path)).toBe(name))
