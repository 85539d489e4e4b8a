/*
 * Takes the user to the subject of a tapped notification. The type of the subject is looked up in
 * a route table, and its page is opened through the app's history if the id it needs is there. One
 * survey type has no route and opens its external link in the in-app browser instead.
 */
import { generatePath } from 'react-router'
import { IN_APP_BROWSER_OPTIONS_WITH_LOCATION } from '@/config/constants'
import { history } from '@/helpers/history'
import { interruptInputs } from '@/helpers/keptInput'
import { isExternalUrl } from '@/helpers/misc/urls'
import { tellFailure } from '@/helpers/tellFailure'
import { toTable } from '@/helpers/toTable'
import { modulePath as auditsPath } from '@/modules/Audits/config'
import { pagePaths as stayPaths } from '@/modules/Accomodation/config'
import { pagePaths as contentPaths } from '@/modules/Content/config'
import { pagePaths as eventPaths } from '@/modules/Events/config'
import { modulePath as surveysPath } from '@/modules/Surveys/config'
import { bridge } from '@/native'
import type { PushMessage } from '@/native/bridge'

interface EntityRoute {
  path: string
  objectIdRequired: boolean
}

/** The page that a notification opens, by the type of its subject. */
export const NOTIFICATION_ENTITY_ROUTES: Partial<Record<string, EntityRoute>> = toTable({
  Audit: { path: auditsPath, objectIdRequired: false },
  Survey: { path: surveysPath, objectIdRequired: false },
  stay: { path: stayPaths.StayDetails, objectIdRequired: true },
  Article: { path: contentPaths.ContentDetails, objectIdRequired: true },
  Event: { path: eventPaths.EventDetails, objectIdRequired: true },
})

/** Opens the subject of a tapped notification. */
export function notificationsHelper({ regardingEntity = '', objectId, url }: PushMessage['data']) {
  const route = NOTIFICATION_ENTITY_ROUTES[regardingEntity]
  // An Audit without an id passes and opens the module's path; a stay without one opens nothing.
  if (route && (objectId || !route.objectIdRequired)) {
    void interruptInputs()
    history.push(generatePath(route.path, { id: objectId ?? null }))
  }
  // This type is not in the table above, so one tap never both navigates and opens the browser.
  if (regardingEntity === 'Inmoment-Survey' && isExternalUrl({ to: url })) {
    bridge
      .openInApp(url ?? '', IN_APP_BROWSER_OPTIONS_WITH_LOCATION, '_blank')
      .catch(tellFailure('The survey did not open'))
  }
}
