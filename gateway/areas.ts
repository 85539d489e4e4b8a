import { addAccount } from './areas/account.ts'
import { addAppUpdate } from './areas/appUpdate.ts'
import { addControl } from './areas/control.ts'
import { addFeedback } from './areas/feedback.ts'
import { addGeographies } from './areas/geographies.ts'
import { addImages } from './areas/images.ts'
import { addLegalDocuments } from './areas/legalDocuments.ts'
import { addNotifications } from './areas/notifications.ts'
import { addRegistration } from './areas/registration.ts'
import { addRequestForms } from './areas/requestForms.ts'
import { addServiceRequests } from './areas/serviceRequests.ts'
import { addSingleSignOn } from './areas/singleSignOn.ts'
import { addSiteServices } from './areas/siteServices.ts'
import { addSites } from './areas/sites.ts'
import { addTokens } from './areas/tokens.ts'
import { addUserContext } from './areas/userContext.ts'
import { addVendor } from './areas/vendor.ts'
import type { Area } from './gateway.ts'

/** Everything that the gateway answers, one file an area. */
export const AREAS: Area[] = [
  addAccount,
  addAppUpdate,
  addControl,
  addFeedback,
  addGeographies,
  addImages,
  addLegalDocuments,
  addNotifications,
  addRegistration,
  addRequestForms,
  addServiceRequests,
  addSingleSignOn,
  addSiteServices,
  addSites,
  addTokens,
  addUserContext,
  addVendor,
]
