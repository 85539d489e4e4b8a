/*
 * Translates the server's answer about the user into the action that stores it in the Core slice
 * and on the device. `toCoreUser` picks and reshapes the user's fields, and `userContextReturned`
 * adds the site.
 */
import { fillMissing, type Received } from '@/helpers/fillMissing'
import type { CoreAction } from '../types/coreActions'
import type { CoreUser, PreferredLocation } from '../types/coreState'
import type { UserContext } from '../types/userContext'
import { persistLocallyUserSpecific } from './persistDescriptors'

/**
 * Offers the title as the name, or an empty text if there is no title either.
 */
const readPlace = (place: Received<PreferredLocation>): PreferredLocation =>
  fillMissing(place, { id: '', name: place.title ?? '' })

/** The fields of the answer that the client stores. */
export const toCoreUser = (answer: UserContext) =>
  ({
    qrCode: answer.qrCode,
    contactId: answer.contactId,
    firstName: answer.firstName,
    lastName: answer.lastName,
    email: answer.email,
    mobile: answer.mobile,
    preferredLanguage: answer.preferredLanguage,
    communicationPreferences: { allowContent: answer.allowContent, allowOffers: answer.allowOffers },
    preferredLocation: answer.preferredLocation && readPlace(answer.preferredLocation),
    contract: answer.contract,
    theme: answer.theme,
  }) satisfies Partial<CoreUser>

/**
 * A null site and an absent one both set `shouldSelectSiteContext`. Fields the answer lacks are
 * passed as undefined, which overwrites the stored values in the reducer's spread.
 */
export const userContextReturned = (answer: UserContext) =>
  ({
    type: 'USER_CONTEXT_RETURNED',
    user: toCoreUser(answer),
    context: { site: answer.site },
    access: { shouldSelectSiteContext: !answer.site },
    persistLocally: persistLocallyUserSpecific,
  }) satisfies CoreAction
