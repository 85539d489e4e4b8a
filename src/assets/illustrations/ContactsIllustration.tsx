/*
 * Makes the contacts scene a component whose drawing loads on demand.
 */
import { illustration } from './illustration'

export const ContactsIllustration = illustration(() => import('./scenes/Contacts'))
