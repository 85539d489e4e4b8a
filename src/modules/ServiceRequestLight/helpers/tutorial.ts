/*
 * Defines the module's tutorial, shared by the list, the routes and the tutorial page.
 */
import { createTutorial } from '@/helpers/createTutorial'
import { pagePaths } from '../config'

export const tutorial = createTutorial({
  path: pagePaths.Tutorials,
  homePath: pagePaths.Module,
  updatedOn: '2022-04-20T10:00:00Z',
  storageKey: 'service_request_light_tutorial',
})
